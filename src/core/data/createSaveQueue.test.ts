import { waitFor } from '@testing-library/react-native'
import { AuthHelper } from './AuthHelper'
import { createSaveQueue } from './createSaveQueue'

test.each([
  ['succeeds', true],
  ['fails', false],
])('of several saves during a request that %s only the latest is sent', async (_name, isSaved) => {
  const enqueue = createSaveQueue()
  const sent: string[] = []
  const ended: [string, boolean][] = []
  let endRequest = () => {}
  const save = (name: string, response = Promise.resolve()) =>
    enqueue({
      send() {
        sent.push(name)
        return response
      },
      onEnd: hasFailed => ended.push([name, hasFailed]),
    })

  const slowRequest = new Promise<void>((resolve, reject) => {
    endRequest = isSaved ? resolve : reject
  })
  save('first', slowRequest)
  save('replaced')
  save('newest')
  expect(sent).toEqual(['first'])
  endRequest()
  await waitFor(() => expect(ended).toEqual([['newest', false]]))
  expect(sent).toEqual(['first', 'newest'])
})

test('a queued save ends without a request or an error if its user has logged out', async () => {
  const enqueue = createSaveQueue()
  AuthHelper.readerID = 'first'
  let endRequest = () => {}
  const slowRequest = new Promise<void>(resolve => {
    endRequest = resolve
  })
  void enqueue({ send: () => slowRequest, onEnd() {} })
  const send = jest.fn()
  const onEnd = jest.fn()
  void enqueue({ send, onEnd })
  AuthHelper.readerID = 'second'
  endRequest()
  await waitFor(() => expect(onEnd).toHaveBeenCalledWith(false))
  expect(send).not.toHaveBeenCalled()
})

test.each([
  ['reported to its user', 'first', true],
  ['not reported to the next user', 'second', false],
])('a failed save is %s', async (_name, readerID, hasFailed) => {
  AuthHelper.readerID = 'first'
  const onEnd = jest.fn()
  void createSaveQueue()({ send: () => Promise.reject(new Error('down')), onEnd })
  AuthHelper.readerID = readerID
  await waitFor(() => expect(onEnd).toHaveBeenCalledWith(hasFailed))
})
