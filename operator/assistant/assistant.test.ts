import { jsonRequest, startForTest } from '../testing';

test('each device has a conversation of its own, until it is deleted', async () => {
  const { call, close } = await startForTest();
  const conversations = '/web/pimo/api-qma/conversations';
  const actions = [{ input: { kridSharedCode: 'made-up' } }];
  const started = await call(conversations, jsonRequest('POST', { language: 'en', actions }));
  const headers = { Cookie: started.headers.get('set-cookie')?.split(';')[0] ?? '' };
  const say = (textPlain: string) => {
    const messages = { metadata: { language: 'en' }, messages: [{ textPlain }] };
    return call('/web/pimo/api-qma/messages', jsonRequest('POST', { messages }, headers));
  };

  expect(await (await say('Moje VYÚČTOVÁNÍ')).text()).toContain('once you log in');
  expect(await (await call(conversations, { headers })).json()).toHaveLength(4);
  expect((await call(conversations)).status).toBe(204);

  await call(`${conversations}/delete`, { method: 'POST', headers });
  expect((await call(conversations, { headers })).status).toBe(204);
  expect((await say('Hello')).status).toBe(412);
  await close();
});
