import { startBackend } from '../../backend';

test('a reply of which only the headers arrive is none', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const backend = await startBackend();
  process.env.EXPO_PUBLIC_API_URL = `${backend.origin}/api`;
  const { HttpClient } = await import('@/core/http/httpClient');
  // Half of a body of one character is empty.
  backend.faults.add({ path: '/auth/time/', drop: 'middle', body: 7 });
  await expect(HttpClient.get('/auth/time/')).rejects.toHaveProperty('kind', 'unanswered');
  await backend.close();
});
