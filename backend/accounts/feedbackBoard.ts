import type { FastifyInstance } from 'fastify';
import { escaped, gatewayPage } from '../money/gateways/pages';
import type { Idea } from '../records/idea';
import { takeForms } from '../server/forms';
import type { World } from '../server/world';

type Texts = Record<string, string | undefined>;

const PAGE = '/inapp-sleekplan.html';
const MOST_LETTERS = 200;

const texts = [
  'Show the customer’s local time beside the deadline',
  'Save a bid as a template',
  'Filter jobs by citation style',
];
const FIRST_FAN = 2002;

/** Each has more votes than the next. */
export const seedIdeas = (): Idea[] =>
  texts.map((text, place) => ({
    id: place + 1,
    text,
    voters: texts.slice(place).map((_text, fan) => FIRST_FAN + fan),
  }));

/** The token that opens the board for a writer. */
export const boardToken = (userId: number): string => `board-${userId}`;

function ideaForm({ id, text, voters }: Idea, userId: number) {
  const isOwn = voters.includes(userId);
  return `<form method="post"><button data-idea name="vote" value="${id}" aria-pressed="${isOwn}">
    ${escaped(text)}<span>${isOwn ? '▲' : '△'} ${voters.length}</span></button></form>`;
}

const board = (ideas: Idea[], userId: number) =>
  `<h1>What should we build next?</h1>
  ${[...ideas]
    .sort((one, other) => other.voters.length - one.voters.length)
    .map((idea) => ideaForm(idea, userId))
    .join('')}
  <form method="post">
    <label>Your idea <input name="idea" maxlength="${MOST_LETTERS}" required /></label>
    <button class="primary">Send</button>
  </form>
  <form action="close-sleek.html"><button>Close</button></form>`;

/** The page of the outside service on which writers ask for improvements. */
export function feedbackBoard(server: FastifyInstance, world: World): void {
  takeForms(server);
  const writerOf = ({ token }: Texts) =>
    world.state.accounts.find(({ user }) => boardToken(user.id) === token);

  server.get(PAGE, async (request, reply) => {
    const query = request.query as Texts;
    const writer = writerOf(query);
    const body = writer
      ? board(world.state.ideas, writer.user.id)
      : '<h1>Please sign in to the app again</h1>';
    const page = gatewayPage(body, { title: 'Feedback', dark: query.mode === 'dark' });
    return reply.type('text/html').send(page);
  });

  server.post(PAGE, async (request, reply) => {
    const userId = writerOf(request.query as Texts)?.user.id;
    const { vote, idea } = (request.body ?? {}) as Texts;
    const { ideas, newId } = world.state;
    const chosen = ideas.find(({ id }) => String(id) === vote);
    if (userId !== undefined && chosen) {
      const others = chosen.voters.filter((id) => id !== userId);
      chosen.voters = others.length < chosen.voters.length ? others : [...others, userId];
    }
    const text = idea?.trim().slice(0, MOST_LETTERS);
    if (userId !== undefined && text) ideas.push({ id: newId(), text, voters: [userId] });
    return reply.redirect(`/billing${request.url.slice(request.url.indexOf(PAGE))}`, 303);
  });
}
