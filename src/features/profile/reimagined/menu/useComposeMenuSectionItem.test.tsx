import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { mockClient } from '@/testing/mockClient'
import { useComposeMenuSectionItem } from './useComposeMenuSectionItem'

test('after a failed refetch the menu still has all rows, including those for members', async () => {
  let isDown = false
  const respond = (data: object) => () => (isDown ? new Error('down') : data)
  const { client, sent } = mockClient({
    findCurrentUser: respond({ FindCurrentUser: { id: '1', name: 'Sari' } }),
    findTopicBySlug: respond({ FindTopicBySlug: { id: '77' } }),
    findAllPinnedPremiumTopics: respond({
      FindAllPinnedPremiumTopics: [{ id: '5', name: 'Piala' }],
    }),
    findAllChannels: respond({ FindAllChannels: [{ id: '6', name: 'Bola' }] }),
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
