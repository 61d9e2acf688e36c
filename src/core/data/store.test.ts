import { act, renderHook } from '@testing-library/react-native'
import { keyValues } from '@/platform/keyValues'
import { mmkvAdapter } from './mmkvAdapter'
import { getItemFromStorage, getMap, getString, setMap, useLocalStorage } from './store'

beforeEach(() => {
  keyValues.keys().forEach(keyValues.remove)
  jest.useRealTimers()
})

test('maps stay maps at any depth and keep their order', () => {
  const value = {
    read: new Map([
      ['b', { at: new Map([[1, 'x']]) }],
      ['a', { at: new Map() }],
    ]),
  }
  expect(setMap('k', value)).toBe(true)
  expect(getMap('k')).toEqual(value)
  expect([...(getMap<typeof value>('k')?.read.keys() ?? [])]).toEqual(['b', 'a'])
})

test('what cannot be kept leaves the old value alone', () => {
  const cycle: Record<string, unknown> = {}
  cycle.self = cycle
  setMap('k', 'old')
  expect([null, 0, '', cycle].map(value => setMap('k', value))).toEqual(Array(4).fill(false))
  expect(getMap('k')).toBe('old')
})

test('missing, empty and broken texts read as nothing', async () => {
  keyValues.set('empty', '')
  keyValues.set('broken', '{"a":')
  expect([getString('missing'), getMap('empty'), getMap('broken')]).toEqual(['', null, null])
  expect(await getItemFromStorage('empty')).toBeNull()
  expect(getString('broken')).toBe('{"a":')
})

describe('entries of the persisted cache', () => {
  const entries = mmkvAdapter('ns', '1.0')

  test('live to their last millisecond and then leave the store', async () => {
    jest.useFakeTimers({ now: 1000 })
    await entries.setItem('k', { a: 1 }, 1000)
    await entries.setItem('forever', 'b')
    expect(await entries.getItem('k')).toEqual({ a: 1 })
    jest.setSystemTime(1001)
    expect(await entries.getItem('k')).toBeNull()
    expect(await entries.getItem('forever')).toBe('b')
    expect(keyValues.keys()).toEqual(['ns-forever'])
  })

  test('of another version are dropped when they are read', async () => {
    await entries.setItem('old', 'a')
    await entries.setItem('zero', 0)
    expect(await mmkvAdapter('ns', '2.0').items()).toEqual([])
    expect(keyValues.keys()).toEqual([])
    await entries.setItem('new', 'a')
    await entries.setItem('zero', 0)
    expect(await entries.items()).toEqual(['a'])
  })

  test('go together with everything that begins like their namespace', async () => {
    await entries.setItem('k', 1)
    keyValues.set('ns2', 'x')
    keyValues.set('other', 'x')
    await entries.clear()
    expect(keyValues.keys()).toEqual(['other'])
  })
})

describe('a value bound to a component', () => {
  interface Seen {
    dismissed: boolean
  }

  test('falls back to the initial value, also for a stored false', () => {
    keyValues.set('k', 'false')
    const initialValue: Seen = { dismissed: false }
    const { result } = renderHook(() => useLocalStorage<Seen>('k', { initialValue }))
    expect(result.current[0]).toEqual(initialValue)
  })

  test('takes changes one after the other and keeps them', () => {
    keyValues.set('k', '1')
    const { result } = renderHook(() => useLocalStorage<number>('k'))
    const [, set] = result.current
    act(() => {
      set(held => (held ?? 0) + 1)
      set(held => (held ?? 0) + 1)
    })
    expect(result.current[0]).toBe(3)
    expect(keyValues.get('k')).toBe('3')
  })

  test('reads nothing when it is told to skip', () => {
    keyValues.set('k', '1')
    const { result } = renderHook(() => useLocalStorage('k', { skip: true, initialValue: 2 }))
    expect(result.current[0]).toBeNull()
  })
})
