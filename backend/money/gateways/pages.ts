import { testCards } from './testCards';

/** Escapes a text for a page. */
export const escaped = (text: string): string =>
  text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

interface PageOptions {
  title: string;
  dark?: boolean;
  /** The server's address, for a page that the app gets as HTML in a reply. */
  origin?: string;
}

/**
 * A page that stands in for a gateway's. In a browser it sends the app its address; on a phone the
 * web view reports it.
 */
export const gatewayPage = (body: string, { title, dark = false, origin = '' }: PageOptions) =>
  `<!doctype html>
<html lang="en" style="color-scheme: ${dark ? 'dark' : 'light'}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <meta name="referrer" content="no-referrer" />
    <title>${escaped(title)}</title>
    <link rel="icon" href="data:," />
    <script>
      if (parent !== window) parent.postMessage({ starts: location.href }, name);
    </script>
    <link rel="stylesheet" href="${origin}/dev/style.css" />
    <link rel="stylesheet" href="${origin}/dev/gateway.css" />
  </head>
  <body class="gateway">
    <main>${body}</main>
    <script src="${origin}/dev/gateway.js"></script>
  </body>
</html>`;

const hidden = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, value]) => `<input type="hidden" name="${name}" value="${escaped(value)}" />`)
    .join('');

const heading = (title: string, amount?: string) =>
  `<h1>${title}</h1>${amount ? `<p class="amount">${escaped(amount)}</p>` : ''}`;

const code = `<label>Security code
  <input name="cvc" inputmode="numeric" autocomplete="cc-csc" pattern="\\d{3,4}" maxlength="4"
    placeholder="CVC" required /></label>`;

const cards = `<details><summary>Test cards</summary>${testCards
  .map(
    ({ number, title }) =>
      `<button type="button" disabled data-number="${number}">${number}<span>${title}</span></button>`,
  )
  .join('')}</details>`;

export const cardForm = (session: string, amount: string) =>
  `${heading('Card payment', amount)}
  <form method="post" action="/billing/pay/${escaped(session)}">
    <label>Card number
      <input name="number" inputmode="numeric" autocomplete="cc-number" pattern="[\\d ]{12,23}"
        placeholder="1234 1234 1234 1234" required /></label>
    <div class="two">
      <label>Expiry date
        <input name="exp" autocomplete="cc-exp" pattern="\\d\\d ?/ ?\\d\\d" placeholder="MM/YY" required /></label>
      ${code}
    </div>
    <button class="primary">Pay ${escaped(amount)}</button>
    <button name="cancel" value="yes" formnovalidate>Cancel</button>
  </form>${cards}`;

export const codeForm = (session: string, amount: string) =>
  `${heading('Confirm your card', amount)}
  <form method="post" action="/billing/pay/${escaped(session)}">
    ${code}
    <button class="primary">Pay ${escaped(amount)}</button>
    <button name="cancel" value="yes" formnovalidate>Cancel</button>
  </form>`;

const signForm = (address: string) =>
  `${heading('Your bank asks')}
  <p>Is it you who pays Quorvel with this card?</p>
  <form method="post" action="${escaped(address)}">
    <button class="primary" name="answer" value="yes">Approve</button>
    <button name="answer" value="no">Refuse</button>
  </form>`;

export const signPage = (session: string) => signForm(`/billing/sign/${session}`);

/** The same page as HTML that the app gets in a reply. */
export const signingForm = (origin: string, session: string) =>
  gatewayPage(signForm(`${origin}/billing/sign/${session}`), { title: 'Your bank', origin });

/** A form that submits itself, with the fields that the app has put in the page's address. */
export const selfSubmittingForm = (title: string, action: string, fields: Record<string, string>) =>
  `${heading(title)}<p class="muted">One moment, please.</p>
  <form method="post" action="${escaped(action)}" data-at-once>${hidden(fields)}</form>`;

export const endPage = () =>
  `${heading('You can go back to the app')}<p class="muted">This page stands in for the gateway’s.</p>`;

export const googlePage = (amount: string) =>
  `${heading('Google Pay', amount)}
  <p class="muted">This page stands in for the real sheet.</p>
  <div id="wallet">${testCards
    .map(
      ({ number, title }) =>
        `<button type="button" disabled data-pays="${number.replaceAll(' ', '')}">•••• ${number.slice(-4)}<span>${title}</span></button>`,
    )
    .join('')}</div>
  <button type="button" disabled id="wallet-fails">Close without paying</button>`;
