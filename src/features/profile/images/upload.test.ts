import { toMediaInput, upload } from './upload'

const answer = (body: string, status: number) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { status }))

afterEach(() => jest.restoreAllMocks())

test('an answer without a secure address gives a record with the plain one', async () => {
  answer('{"public_id":"a","secure_url":"","url":"http://cdn/a","width":3,"height":2}', 200)
  expect(toMediaInput(await upload('data:'), '')).toMatchObject({
    title: 'Untitled Image',
    publicID: 'a',
    externalURL: 'http://cdn/a',
  })
})

test.each([
  ['{"message":"Image resolution is too big"}', 400, /^Image resolution is too big$/],
  ['{}', 500, /^$/],
  ['<html>', 200, /JSON/],
])('the answer %s with status %d rejects', async (body, status, message) => {
  answer(body, status)
  await expect(upload('data:')).rejects.toHaveProperty('message', expect.stringMatching(message))
})
