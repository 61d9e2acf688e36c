import { ApolloProvider } from '@apollo/client/react'
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { render, screen, waitFor } from '@testing-library/react-native'
import { UnifierTopicPollingCard } from '@/features/widgets/classic/UnifierTopicPollingCard'
import { mockClient } from '@/testing/mockClient'
import { CardTypes } from '@/tracking/constants'
import { HeadlineView } from './HeadlineView'
import { UserContentCompartment } from './UserContentCompartment'

test.each(
  Object.entries({
    headlines: <HeadlineView placement="HOMEPAGE" cardPositionIndex={0} />,
    "readers' stories": <UserContentCompartment cardPositionIndex={0} />,
    polls: (
      <UnifierTopicPollingCard
        slug="1"
        title="Polling"
        size={3}
        cardType={CardTypes.POLLING_CARD}
      />
    ),
  }),
)('%s that have failed leave neither skeleton nor heading', async (_name, compartment) => {
  render(
    <ApolloProvider client={mockClient({}).client}>
      <NavigationContext value={{} as never}>
        <NavigationRouteContext value={{ key: 'r', name: 'Home' }}>
          {compartment}
        </NavigationRouteContext>
      </NavigationContext>
    </ApolloProvider>,
  )
  expect(screen.toJSON()).not.toBeNull()
  await waitFor(() => expect(screen.toJSON()).toBeNull())
})
