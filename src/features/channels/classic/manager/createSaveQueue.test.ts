import { waitFor } from '@testing-library/react-native'
import { createSaveQueue } from './createSaveQueue'

test.each([
  ['succeeds', true],
  ['fails', false],
])('only the newest save follows one that is on its way and %s', async (_name, isSaved) => {
  const enqueue = createSaveQueue()
  const sent: string[] = []
  const ended: [string, boolean][] = []
  let settle = () => {}
  const save = (name: string, answer = Promise.resolve()) =>
    enqueue({
      send() {
        sent.push(name)
        return answer
      },
      onEnd: outcome => ended.push([name, outcome]),
    })

  const slow = new Promise<void>((resolve, reject) => {
    settle = isSaved ? resolve : reject
  })
  save('first', slow)
  save('overtaken')
  save('newest')
  expect(sent).toEqual(['first'])
  settle()
  await waitFor(() => expect(ended).toEqual([['newest', true]]))
  expect(sent).toEqual(['first', 'newest'])
})
