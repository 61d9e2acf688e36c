import { act, renderHook } from '@testing-library/react-native'
import { use } from 'react'
import { DeepLinkingPathContext, DeepLinkingPathContextProvider } from './DeepLinkingPathContext'

test('the context has the path that was set last, with its route', () => {
  const { result } = renderHook(() => use(DeepLinkingPathContext), {
    wrapper: DeepLinkingPathContextProvider,
  })
  const set = (path: string) => {
    act(() => result.current.setPath(path))
    return result.current
  }
  expect(result.current).toMatchObject({ path: '', route: null })
  expect(set('/').route).toMatchObject({ name: 'Tab', screen: 'Home' })
  expect(set('notifications?tab=a')).toMatchObject({
    path: 'notifications?tab=a',
    route: { name: 'Notification', params: { query: 'tab=a' } },
  })
  expect(set('a/b/c/d')).toMatchObject({ path: 'a/b/c/d', route: null })
  act(() => result.current.clearPath())
  expect(result.current).toMatchObject({ path: '', route: null })
})
