import { Dispatcher } from './Dispatcher'

function recorded() {
  const dispatcher = new Dispatcher()
  const calls: string[] = []
  const register = (key: string, name = key) =>
    dispatcher.setCallback(key, payload => calls.push(`${name} ${payload}`))
  return { dispatcher, calls, register }
}

test('a key holds its newest callback, and an unknown key does nothing', () => {
  const { dispatcher, calls, register } = recorded()
  register('scroll:Home', 'old')
  register('scroll:Home', 'new')
  dispatcher.dispatch('scroll:Home', 1)
  dispatcher.dispatch('scroll', 2)
  expect(calls).toEqual(['new 1'])
})

test('a part reaches the keys that contain it, in their order, and only those known before', () => {
  const { dispatcher, calls, register } = recorded()
  register('r-scroll-track-10-position-a')
  register('r-scroll-track-1-position-b')
  dispatcher.setCallback('r-scroll-track-1-position-c', () =>
    register('r-scroll-track-1-position-d'),
  )
  register('r-scroll-track-1-position-b')
  dispatcher.dispatchSimilar('r-scroll-track-1-position', 50)
  expect(calls).toEqual(['r-scroll-track-1-position-b 50'])
})
