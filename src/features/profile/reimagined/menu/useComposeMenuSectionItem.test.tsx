import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { answeringClient } from '@/testing/answeringClient'
import { useComposeMenuSectionItem } from './useComposeMenuSectionItem'

test('a refresh that fails leaves the reader signed in', async () => {
  let isDown = false
  const answer = (data: object) => () => (isDown ? new Error('down') : data)
  const { client, sent } = answeringClient({
    findCurrentUser: answer({ FindCurrentUser: { id: '1', name: 'Sari' } }),
    findTopicBySlug: answer({ FindTopicBySlug: { id: '77' } }),
    findAllPinnedPremiumTopics: answer({
      FindAllPinnedPremiumTopics: [{ id: '5', name: 'Piala' }],
    }),
    findAllChannels: answer({ FindAllChannels: [{ id: '6', name: 'Bola' }] }),
  })
  const { result } = renderHook(useComposeMenuSectionItem, {
    wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  })
  const count = () => result.current.sectionsData.length
  await waitFor(() => expect(result.current.loading).toBe(false))
  expect(result.current.sectionsData[0].type).toBe('profile-menu-section-item')
  const rows = count()
  expect(sent).toHaveLength(4)

  isDown = true
  await act(async () => result.current.refetch())
  await waitFor(() => expect(result.current.loading).toBe(false))
  expect(sent).toHaveLength(8)
  expect(count()).toBe(rows)
})
