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

/** One run of the app: only what the store holds outlives it. */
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

test('what the start needs is back before the first screen of the next run', async () => {
  const first = await start()
  expect(first.text).toBe('nothing yet')
  cache.writeQuery(menu)
  first.end()
  expect((await start()).text).toBe('from the last run')
  expect((await start({ ...tracker, alias: () => 'somebody else' })).text).toBe('nothing yet')
})

test('only the named variables are kept; an undefined one counts as absent', async () => {
  await start()
  const keptAfter = (variables: object) => {
    keyValues.keys().forEach(keyValues.remove)
    cache.writeQuery(headlines(variables) as never)
    return keyValues.keys().length > 0
  }
  expect(keptAfter({ channelSlug: undefined })).toBe(true)
  expect(keptAfter({ channelSlug: 'news' })).toBe(false)
  expect(keptAfter({ size: 10 })).toBe(false)
})

test('a restore that fails opens the app all the same', async () => {
  const unsettled = () => {
    throw new Error('no identity yet')
  }
  expect((await start({ ...tracker, alias: unsettled })).text).toBe('nothing yet')
})
