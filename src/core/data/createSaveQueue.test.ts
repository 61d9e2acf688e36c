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
      onEnd: outcome => ended.push([name, outcome]),
    })

  const slowRequest = new Promise<void>((resolve, reject) => {
    endRequest = isSaved ? resolve : reject
  })
  save('first', slowRequest)
  save('replaced')
  save('newest')
  expect(sent).toEqual(['first'])
  endRequest()
  await waitFor(() => expect(ended).toEqual([['newest', true]]))
  expect(sent).toEqual(['first', 'newest'])
})

test('a queued save fails without a request if its user has logged out', async () => {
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
