import { fireEvent, render, screen } from '@testing-library/react-native'
import { Polling, type PollingProps } from './Polling'

const hour = 3600 * 1000
const at = (hours: number) => new Date(Date.now() + hours * hour)
const options = (counts: number[], voted?: number) =>
  counts.map((voterCount, index) => ({
    title: `Pilihan ${index}`,
    value: `v${index}`,
    vote: { voterCount, isVoted: index === voted },
  }))

const renderPoll = (props: Partial<PollingProps>) =>
  render(
    <Polling
      question={{ content: 'Setuju?' }}
      options={options([2, 1])}
      totalVoterCount={3}
      startDate={at(-1)}
      endDate={at(5)}
      {...props}
    />,
  )

it('submits the option that was picked last', () => {
  const onSubmitVote = jest.fn()
  renderPoll({ onSubmitVote })
  fireEvent.press(screen.getByTestId('submit-vote'))
  expect(onSubmitVote).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('Pilihan 0'))
  fireEvent.press(screen.getByText('Pilihan 1'))
  fireEvent.press(screen.getByTestId('submit-vote'))
  expect(onSubmitVote.mock.calls).toEqual([['v1']])
  expect(screen.getByText('3 Voters · Polling berakhir 5 jam lagi')).toBeOnTheScreen()
})

it.each<[string, Partial<PollingProps>, string[], number]>([
  ['after a vote', { options: options([2, 1], 1) }, ['66.7%', '33.3%'], 1],
  ['after its end', { endDate: at(-1) }, ['66.7%', '33.3%'], 0],
  ['without any vote', { endDate: at(-1), totalVoterCount: 0 }, ['0%', '0%'], 0],
  ['not before its start', { startDate: at(1) }, [], 0],
])('shows the percentages %s', (_, props, shares, marks) => {
  renderPoll(props)
  expect(screen.queryAllByText(/%$/).map(text => text.children[0])).toEqual(shares)
  expect(screen.queryAllByTestId('check-fill')).toHaveLength(marks)
  expect(screen.queryByTestId('submit-vote')).toBeNull()
})
