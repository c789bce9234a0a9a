import type { FastifyInstance } from 'fastify';

const PAGES = {
  '/terms-and-conditions': 'Terms and Conditions',
  '/privacy-policy': 'Privacy Policy',
  '/refund-policy': 'Refund Policy',
  '/code-of-conduct': 'Code of Conduct',
};

const pageOf = (title: string) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <link rel="icon" href="data:," />
    <link rel="stylesheet" href="/dev/style.css" />
  </head>
  <body class="window">
    <main>
      <h1>${title}</h1>
      <p class="muted">This page stands in for the one on the product’s web site.</p>
    </main>
  </body>
</html>`;

/** The pages of the product's web site that the app opens. */
export function webSite(server: FastifyInstance): void {
  for (const [path, title] of Object.entries(PAGES)) {
    server.get(path, (_request, reply) => reply.type('text/html').send(pageOf(title)));
  }
}
