import type { UploadTicket } from '@/core/records/account';
import type { FileListActions, OrderFile } from '@/core/records/file';
import { testClients } from '../../scripts/testClients';
import { RUNNING, WITH_BIDS } from '../records/seededOrders';
import type { ApiClient } from '../server/apiClient';
import { until } from '../server/until';

type Files = { objects: OrderFile[]; actions: FileListActions };

const { backend, customer, writer } = testClients();

async function send(from: ApiClient, place: string, details: object = {}) {
  const path = `/order/${place}/`;
  const announced = {
    front_id: 'aB3dE6g',
    file_name: 'essay.pdf',
    content_type: 'application/pdf',
  };
  const { body, status } = await from.call<UploadTicket>('POST', path, {
    ...announced,
    ...details,
  });
  if (status !== 200) return status;
  const form = new FormData();
  for (const [name, value] of Object.entries(body.data)) form.append(name, value);
  form.append('file', new Blob(['An essay']), 'essay.pdf');
  return (await fetch(body.url, { method: 'POST', body: form })).status;
}

const list = async (from: ApiClient, owner: string, order = RUNNING) =>
  (await from.call<Files>('GET', `/order/file/${owner}/${order}/list/`)).body;

it('brings a delivered file to the customer at once, and tells the writer when it was fetched', async () => {
  const place = `${RUNNING}/file/direct-upload/executor`;
  expect(await send(writer, place, { document_type: 0 })).toBe(204);
  await until(() =>
    customer.frames.some(({ payload }) => 'event' in payload && payload.event === 'upload'),
  );
  const [file] = (await list(customer, 'executor')).objects;
  expect(file).toMatchObject({ document_type: 'Final', new: true, actions: { can_delete: false } });

  const own = async () => (await list(writer, 'executor')).objects[0];
  expect(await own()).toMatchObject({ new: false, actions: { can_delete: true } });
  const link = `/order/file/executor/getlink/${file?.id}/`;
  const { body } = await customer.call<{ link: string }>('GET', link);
  expect(await (await fetch(body.link)).text()).toBe('An essay');
  expect((await own())?.file_download_date).toBeTruthy();
  expect((await writer.call('DELETE', `/order/file/executor/delete/${file?.id}/`)).status).toBe(
    400,
  );
});

it('is new for a writer who may bid until they open it', async () => {
  await send(customer, `${WITH_BIDS}/file/direct-upload/customer`);
  const shown = async (from: ApiClient) => (await list(from, 'customer', WITH_BIDS)).objects[0];
  const news = async () => (await writer.call('GET', `/order/${WITH_BIDS}/`)).body;
  expect(await news()).toMatchObject({ new_customer_files: 1 });
  await writer.call('GET', `/order/file/customer/getlink/${(await shown(writer))?.id}/`);
  expect(await news()).toMatchObject({ new_customer_files: 0 });
  expect(await shown(writer)).toMatchObject({ new: false });
  expect((await shown(customer))?.file_download_date).toBeFalsy();
});

it.each<[string, () => ApiClient, string, number]>([
  [
    'a customer to the delivered files',
    () => customer,
    `${RUNNING}/file/direct-upload/executor`,
    400,
  ],
  [
    'a writer to an order that is open',
    () => writer,
    `${WITH_BIDS}/file/direct-upload/executor`,
    404,
  ],
  [
    'a writer to the files of a customer',
    () => writer,
    `${RUNNING}/file/direct-upload/customer`,
    400,
  ],
  ['a customer to an open order', () => customer, `${WITH_BIDS}/file/direct-upload/customer`, 204],
  ['a writer to a comment', () => writer, `${RUNNING}/file/direct-upload/comment`, 204],
])('answers %s', async (_who, who, place, status) => {
  expect(await send(who(), place)).toBe(status);
});

it('gives no file to somebody else, whichever path names it', async () => {
  await send(customer, `${RUNNING}/file/direct-upload/comment`);
  const id = backend.state.uploads[0]?.file.id;
  const [paper] = (await list(customer, 'customer', WITH_BIDS)).objects;
  expect((await customer.call('GET', `/files/tmp/getlink/${id}/`)).status).toBe(200);
  expect((await writer.call('GET', `/files/tmp/getlink/${id}/`)).status).toBe(404);
  expect((await writer.call('DELETE', `/files/tmp/${paper?.id}/`)).status).toBe(404);
  expect((await customer.call('DELETE', `/files/tmp/${paper?.id}/`)).status).toBe(404);
});
