import { Dispatcher } from './Dispatcher'

function createRecorder() {
  const dispatcher = new Dispatcher()
  const calls: string[] = []
  const register = (key: string, name = key) =>
    dispatcher.setCallback(key, payload => calls.push(`${name} ${payload}`))
  return { dispatcher, calls, register }
}

test('a new callback replaces the old one of its key, and an unknown key does nothing', () => {
  const { dispatcher, calls, register } = createRecorder()
  register('scroll:Home', 'old')
  register('scroll:Home', 'new')
  dispatcher.dispatch('scroll:Home', 1)
  dispatcher.dispatch('scroll', 2)
  expect(calls).toEqual(['new 1'])
})

test('dispatchSimilar calls all callbacks with a matching key, except those registered meanwhile', () => {
  const { dispatcher, calls, register } = createRecorder()
  register('r-scroll-track-10-position-a')
  register('r-scroll-track-1-position-b')
  dispatcher.setCallback('r-scroll-track-1-position-c', () =>
    register('r-scroll-track-1-position-d'),
  )
  register('r-scroll-track-1-position-b')
  dispatcher.dispatchSimilar('r-scroll-track-1-position', 50)
  expect(calls).toEqual(['r-scroll-track-1-position-b 50'])
})
