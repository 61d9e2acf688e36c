import { useApolloClient } from '@apollo/client/react'
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { persistenceConfigs } from '@/app/startUp/persistenceConfigs'
import FindAllActiveHeadlinesQuery from '@/features/home/operations/FindAllActiveHeadlinesQuery'
import FindUserMenuItemsQuery from '@/features/home/operations/FindUserMenuItemsQuery'
import { keyValues } from '@/platform/keyValues'
import { ApolloInitiator } from './ApolloInitiator'
import { cache } from './cache'

const tracker = { alias: () => 'alias-1', cache: { setItem: async () => true } }

const menu = {
  query: FindUserMenuItemsQuery.query,
  variables: { aliasID: 'alias-1' },
  data: { FindUserMenuItems: [] },
}
const headlines = (variables: object) => ({
  query: FindAllActiveHeadlinesQuery.query,
  variables: { size: 5, cursorType: 'PAGE', cursor: '1', placement: 'HOMEPAGE', ...variables },
  data: { FindAllActiveHeadlines: null },
})

function Screen() {
  const stored = useApolloClient().readQuery(menu)
  return <Text>{stored ? 'from the last run' : 'nothing yet'}</Text>
}

/** Starts the app with an empty cache. The phone's storage still has the values from the previous start. */
async function start(by: object = tracker) {
  await cache.reset()
  const { unmount } = render(
    <ApolloInitiator tracker={by as typeof tracker} persistenceConfigs={persistenceConfigs}>
      <Screen />
    </ApolloInitiator>,
  )
  const text = (await screen.findByText(/yet|run/)).props.children
  return { text, end: unmount }
}

beforeEach(() => keyValues.keys().forEach(keyValues.remove))

test('stored results are back in the cache before the first screen of the next start renders', async () => {
  const first = await start()
  expect(first.text).toBe('nothing yet')
  cache.writeQuery(menu)
  first.end()
  expect((await start()).text).toBe('from the last run')
  expect((await start({ ...tracker, alias: () => 'somebody else' })).text).toBe('nothing yet')
})

test('a result is stored only for the configured variables, and one that is undefined counts as missing', async () => {
  await start()
  const isStoredWith = (variables: object) => {
    keyValues.keys().forEach(keyValues.remove)
    cache.writeQuery(headlines(variables) as never)
    return keyValues.keys().length > 0
  }
  expect(isStoredWith({ channelSlug: undefined })).toBe(true)
  expect(isStoredWith({ channelSlug: 'news' })).toBe(false)
  expect(isStoredWith({ size: 10 })).toBe(false)
})

test('the app opens even if the stored results can’t be restored', async () => {
  const unsettled = () => {
    throw new Error('no identity yet')
  }
  expect((await start({ ...tracker, alias: unsettled })).text).toBe('nothing yet')
})
