import { AuthHelper } from '@/core/data/AuthHelper'
import { toMediaInput, upload } from './upload'

const respond = (body: string, status: number) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { status }))

afterEach(() => jest.restoreAllMocks())

test('a response without a secure_url gives a media record with the url', async () => {
  respond('{"public_id":"a","secure_url":"","url":"http://cdn/a","width":3,"height":2}', 200)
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
])('the response %s with status %d rejects', async (body, status, message) => {
  respond(body, status)
  await expect(upload('data:')).rejects.toHaveProperty('message', expect.stringMatching(message))
})

test('a picture is discarded if another user logs in during the upload', async () => {
  AuthHelper.readerID = 'u1'
  respond('{"public_id":"a"}', 200)
  const result = upload('data:')
  AuthHelper.readerID = 'u2'
  await expect(result).rejects.toThrow('Another user has logged in')
})
