import type { UploadTicket } from '@/core/records/account';
import type { OrderFile } from '@/core/records/file';
import { type Backend, startBackend } from '..';

let backend: Backend;
let token: string;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());
afterEach(() => jest.restoreAllMocks());

async function call<Reply>(method: string, path: string, body?: object) {
  const response = await fetch(`${backend.origin}/api${path}`, {
    method,
    headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  return { status: response.status, reply: (await response.json()) as Reply };
}

const announce = (file_name: string, section = 'samples') =>
  call<UploadTicket>('POST', `/application/4127/${section}/direct-upload/`, {
    file_name,
    front_id: 'aB3dE6g',
    content_type: 'application/pdf',
  });

async function store({ url, data }: UploadTicket, changed: object = {}) {
  const form = new FormData();
  for (const [name, value] of Object.entries({ ...data, ...changed })) form.append(name, value);
  form.append('file', new Blob(['A sample']), 'essay.pdf');
  return (await fetch(url, { method: 'POST', body: form })).status;
}

beforeEach(async () => {
  backend.reset();
  backend.state.uploads = [];
  const { email, password } = backend.accounts.applicant;
  const client = { client_id: 'a'.repeat(40), device_token: null, remember_me: true };
  const session = { email, password, ...client };
  token = (await call<{ access_token: string }>('POST', '/auth/signin/', session)).reply
    .access_token;
});

it('knows a file once it is stored, and takes each ticket once', async () => {
  const check = () => call<OrderFile>('GET', '/application/4127/check_file/aB3dE6g/');
  const { reply: ticket } = await announce('essay.pdf');
  expect((await check()).status).toBe(404);
  expect(await store(ticket)).toBe(204);
  expect((await check()).reply).toMatchObject({ file_name: 'essay.pdf', file_size: 8, state: 0 });
  expect(await store(ticket)).toBe(400);
});

it.each([
  ['program.exe', 'samples'],
  ['essay.pdf', 'contacts'],
])('refuses to prepare for %s in %s', async (name, section) => {
  expect((await announce(name, section)).status).toBeGreaterThanOrEqual(400);
});

it.each<[string, { changed?: object; hoursLater?: number; maxBytes?: number }]>([
  ['of another type than announced', { changed: { 'Content-Type': 'text/html' } }],
  ['without a ticket', { changed: { key: 'guessed' } }],
  ['with an expired ticket', { hoursLater: 2 }],
  ['that is too large', { maxBytes: 7 }],
])('stores no file %s', async (_what, { changed = {}, hoursLater = 0, maxBytes = 8 }) => {
  backend.state.directory.file_settings.max_size = maxBytes;
  const { reply: ticket } = await announce('essay.pdf');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hoursLater * 3_600_000);
  expect(await store(ticket, changed)).toBe(400);
  expect(backend.state.uploads).toEqual([]);
});
