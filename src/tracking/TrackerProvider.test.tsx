import { act, render, renderHook, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { TrackerProvider, useTrackerConsumer } from './TrackerProvider'

const Alias = () => <Text>{useTrackerConsumer().userIdentity?.userAliasId}</Text>

test('an open screen re-renders with the new alias after a login', async () => {
  const { result } = await renderHook(useTrackerConsumer)
  const tracker = result.current
  await tracker.init(null, 'first')
  const content = <Alias />
  await render(<TrackerProvider tracker={tracker}>{() => content}</TrackerProvider>)
  await act(() => tracker.init(null, 'second'))
  expect(screen.getByText('second')).toBeTruthy()
})
