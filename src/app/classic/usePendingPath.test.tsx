import { act, renderHook } from '@testing-library/react-native'
import { type ReactNode, use, useLayoutEffect } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import {
  type DeepLinkingPath,
  DeepLinkingPathContext,
  DeepLinkingPathContextProvider,
} from '@/navigation/DeepLinkingPathContext'
import { usePendingPath } from './usePendingPath'

const navigation = { navigate: jest.fn(), dispatch: jest.fn() }
jest
  .spyOn(RouteNavigationService, 'getNavigationRef')
  .mockImplementation(async () => navigation as never)

function start(useAlso = (_pending: DeepLinkingPath) => {}) {
  jest.clearAllMocks()
  const { result } = renderHook(
    () => {
      const pending = use(DeepLinkingPathContext)
      useAlso(pending)
      return { pending, showHome: usePendingPath() }
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <DeepLinkingPathContextProvider>{children}</DeepLinkingPathContextProvider>
      ),
    },
  )
  return {
    set: (path: string) => act(async () => result.current.pending.setPath(path)),
    showHome: () => act(async () => result.current.showHome()),
    opened: () =>
      [...navigation.dispatch.mock.calls, ...navigation.navigate.mock.calls].map(
        ([action]) => action.payload?.name ?? action,
      ),
  }
}

test('a path waits for the home screen, and later ones open at once', async () => {
  const { set, showHome, opened } = start()
  await set('top-news/gempa')
  expect(opened()).toEqual([])
  await showHome()
  expect(opened()).toEqual(['RunningNewsDetail'])
  await set('dewi/banjir')
  await set('dewi/banjir')
  expect(opened()).toEqual(['RunningNewsDetail', 'DetailStory', 'DetailStory'])
  await set('/')
  expect(opened().at(-1)).toBe('Tab')
})

test('a path that is set before the previous one has opened is not lost', async () => {
  const { set, showHome, opened } = start(({ path, setPath }) =>
    useLayoutEffect(() => {
      if (path === 'top-news/gempa') setPath('dewi/banjir')
    }),
  )
  await showHome()
  await set('top-news/gempa')
  expect(opened()).toEqual(['RunningNewsDetail', 'DetailStory'])
})

test('the link to create a password opens at once, and other paths still wait', async () => {
  const { set, opened } = start()
  await set('create-password?token=1')
  await set('dewi')
  expect(opened()).toEqual(['CreatePassword'])
})
