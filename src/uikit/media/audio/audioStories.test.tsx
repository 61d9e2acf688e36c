import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AudioStoryCard } from './AudioStoryCard'
import { AudioStoryCardFooter } from './AudioStoryCardFooter'
import { AudioStoryPlayer } from './AudioStoryPlayer'

const media = { title: 'Suara hutan', author: 'Sari', lastPosition: 65, duration: 3725 }

test.each([
  ['prev', false, { type: 'backward' }],
  ['seek-backward', false, { type: 'seek_backward', value: 5 }],
  ['play-button', false, { type: 'play' }],
  ['pause-button', true, { type: 'pause' }],
  ['seek-forward', false, { type: 'seek_forward', value: 5 }],
  ['next', false, { type: 'forward' }],
])('%s reports its event', (tag, isPlaying, event) => {
  const report = jest.fn()
  render(<AudioStoryPlayer media={media} isPlaying={isPlaying} onEventChange={report} />)
  fireEvent.press(screen.getByLabelText(`audio-story-${tag}`))
  expect(report.mock.calls).toEqual([[event]])
})

test('a press on a disabled control does not reach the player around it', () => {
  const report = jest.fn()
  const player = { variant: 'editors_pick', media, onEventChange: report } as const
  render(<AudioStoryPlayer {...player} configs={new Set(['DISABLE PLAY', 'SHOW NEXT'])} />)
  fireEvent.press(screen.getByLabelText('audio-story-play-button'))
  expect(report).not.toHaveBeenCalled()
  expect(screen.queryByLabelText('audio-story-next')).toBeNull()

  fireEvent.press(screen.getByText('Suara hutan'))
  fireEvent.press(screen.getByText('Sari'))
  expect(report.mock.calls).toEqual([[{ type: 'click_title' }], [{ type: 'click_player' }]])
})

test('a press on the mini player sends click_player only while the player is expanded', () => {
  jest.useFakeTimers()
  const report = jest.fn()
  render(<AudioStoryPlayer variant="mini" media={media} onEventChange={report} />)
  const player = screen.getByLabelText('mini-audio-story-player')
  fireEvent.press(player)
  fireEvent.press(screen.getByLabelText('audio-story-expand-player-button'))
  fireEvent.press(player)
  fireEvent.press(screen.getByLabelText('audio-story-close-player-button'))
  fireEvent.press(screen.getByLabelText('audio-story-collapse-player-button'))
  fireEvent.press(player)
  act(() => jest.runAllTimers())
  expect(report.mock.calls.flat().map(({ type }) => type)).toEqual([
    'unfold_player',
    'click_player',
    'close',
    'fold_player',
  ])
})

test('a player that is loading shows 00:00 and has no buttons', () => {
  render(<AudioStoryPlayer media={media} configs={new Set(['PLACEHOLDER'])} />)
  expect(screen.getAllByText('00:00')).toHaveLength(2)
  expect(screen.queryAllByRole('link')).toEqual([])
})

test('a button in the footer of a card never opens the card', () => {
  const open = jest.fn()
  const act = jest.fn()
  const card = (configs: string[]) => (
    <AudioStoryCard
      media={media}
      description="Satu malam"
      path="/audio/1"
      onClick={open}
      footer={<AudioStoryCardFooter configs={new Set(configs)} onClick={act} />}
    />
  )
  render(card([]))
  expect(screen.getByText('01:02:05')).toBeTruthy()
  fireEvent.press(screen.getByLabelText('audio-story-share-ig-button'))
  expect(act).toHaveBeenCalledWith({ type: 'click_share', shareTo: 'instagram' })

  screen.rerender(card(['DISABLE PLAY', 'HIDE ALL SHARE']))
  fireEvent.press(screen.getByLabelText('audio-story-play-button'))
  expect(screen.queryByLabelText('audio-story-share-more-button')).toBeNull()
  expect(open).not.toHaveBeenCalled()

  fireEvent.press(screen.getByText('Satu malam'))
  expect(open).toHaveBeenCalledWith(media, '/audio/1', 'Satu malam')
})
