import { act, renderHook } from '@testing-library/react-native'
import { keyValues } from '@/platform/keyValues'
import { mmkvAdapter } from './mmkvAdapter'
import { getItemFromStorage, getMap, getString, setMap, useLocalStorage } from './store'

beforeEach(() => {
  keyValues.keys().forEach(keyValues.remove)
  jest.useRealTimers()
})

test('`getMap` restores each `Map` at any depth, in its order', () => {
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

test('a value that can’t be stored doesn’t replace the old one', () => {
  const cycle: Record<string, unknown> = {}
  cycle.self = cycle
  setMap('k', 'old')
  expect([null, 0, '', cycle].map(value => setMap('k', value))).toEqual(Array(4).fill(false))
  expect(getMap('k')).toBe('old')
})

test('missing, empty and broken texts count as no value', async () => {
  keyValues.set('empty', '')
  keyValues.set('broken', '{"a":')
  expect([getString('missing'), getMap('empty'), getMap('broken')]).toEqual(['', null, null])
  expect(await getItemFromStorage('empty')).toBeNull()
  expect(getString('broken')).toBe('{"a":')
})

describe('entries of the persisted cache', () => {
  const entries = mmkvAdapter('ns', '1.0')

  test('are removed once they have expired', async () => {
    jest.useFakeTimers({ now: 1000 })
    await entries.setItem('k', { a: 1 }, 1000)
    await entries.setItem('forever', 'b')
    expect(await entries.getItem('k')).toEqual({ a: 1 })
    jest.setSystemTime(1001)
    expect(await entries.getItem('k')).toBeNull()
    expect(await entries.getItem('forever')).toBe('b')
    expect(keyValues.keys()).toEqual(['ns-forever'])
  })

  test('of another version are removed when they are read', async () => {
    await entries.setItem('old', 'a')
    await entries.setItem('zero', 0)
    expect(await mmkvAdapter('ns', '2.0').items()).toEqual([])
    expect(keyValues.keys()).toEqual([])
    await entries.setItem('new', 'a')
    await entries.setItem('zero', 0)
    expect(await entries.items()).toEqual(['a'])
  })

  test('are cleared with every key that starts with their namespace', async () => {
    await entries.setItem('k', 1)
    keyValues.set('ns2', 'x')
    keyValues.set('other', 'x')
    await entries.clear()
    expect(keyValues.keys()).toEqual(['other'])
  })
})

describe('useLocalStorage', () => {
  interface Seen {
    dismissed: boolean
  }

  test('returns the initial value, also for a stored false', () => {
    keyValues.set('k', 'false')
    const initialValue: Seen = { dismissed: false }
    const { result } = renderHook(() => useLocalStorage<Seen>('k', { initialValue }))
    expect(result.current[0]).toEqual(initialValue)
  })

  test('stores each of several updates in a row', () => {
    keyValues.set('k', '1')
    const { result } = renderHook(() => useLocalStorage<number>('k'))
    const [, set] = result.current
    act(() => {
      set(latest => (latest ?? 0) + 1)
      set(latest => (latest ?? 0) + 1)
    })
    expect(result.current[0]).toBe(3)
    expect(keyValues.get('k')).toBe('3')
  })

  test('reads nothing with `skip`', () => {
    keyValues.set('k', '1')
    const { result } = renderHook(() => useLocalStorage('k', { skip: true, initialValue: 2 }))
    expect(result.current[0]).toBeNull()
  })
})
