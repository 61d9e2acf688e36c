import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { VideoStoryAnnouncementCard } from './VideoStoryAnnouncementCard'
import { VideoStoryCard, type VideoStoryCardProps } from './VideoStoryCard'
import { VideoStoryOnboardingCard } from './VideoStoryOnboardingCard'

const card = (props: VideoStoryCardProps) => (
  <VideoStoryCard
    image="https://cdn.lorvanta.example/a.jpg"
    footer={{ title: 'Pasar', author: { name: 'Sari' } }}
    {...props}
  />
)

test.each([
  [65_000, '01:05'],
  [3_725_000, '01:02:05'],
  [0, null],
])('%d milliseconds are shown as %s', (duration, time) => {
  render(card({ duration }))
  expect(screen.queryByText(/:\d\d$/)?.props.children ?? null).toBe(time)
})

test('without a picture the card is a skeleton', () => {
  render(card({ image: '', duration: 65_000 }))
  expect(screen.queryByText('Pasar')).toBeNull()
  const hidden = { includeHiddenElements: true }
  expect(screen.getByText('00:00', hidden)).toBeTruthy()
  expect(StyleSheet.flatten(screen.getByText('Pasar', hidden).props.style).fontFamily).toBe(
    'Redacted',
  )
})

test('onClick is called with the part of the card that was pressed', () => {
  const touch = jest.fn()
  render(card({ path: '/sari/video/1', onClick: touch }))
  fireEvent.press(screen.getByLabelText('video-story-card'))
  fireEvent.press(screen.getByText('Pasar'))
  fireEvent.press(screen.getByText('Sari'))
  expect(touch.mock.calls).toEqual([['THUMBNAIL'], ['TITLE'], ['AUTHOR_NAME']])
})

test('marks are shown only if their flags are set', () => {
  render(card({}))
  expect(screen.queryByLabelText('pinned-icon')).toBeNull()
  expect(screen.queryByLabelText('verified-round')).toBeNull()
  const author = { name: 'Sari', flags: new Set(['VERIFIED']) }
  screen.rerender(card({ configs: new Set(['PINNED']), footer: { title: 'Pasar', author } }))
  expect(screen.getByLabelText('pinned-icon')).toBeTruthy()
  expect(screen.getByLabelText('verified-round')).toBeTruthy()
})

test('the announcement and the onboarding card have default texts', () => {
  const go = jest.fn()
  render(<VideoStoryAnnouncementCard headerImageSrc="" ctaText="" onContinueHandler={go} />)
  fireEvent.press(screen.getByText('Jelajahi Sekarang'))
  expect(go.mock.calls).toEqual([[]])

  const items = [{ iconName: 'play', title: 'Putar', description: 'Klik gambar' }]
  render(<VideoStoryOnboardingCard backgroundImageSrc="" contentItems={items} />)
  expect(screen.getByText('Putar')).toBeTruthy()
  expect(screen.queryByText('Kontrol Video')).toBeNull()
  screen.rerender(<VideoStoryOnboardingCard backgroundImageSrc="" />)
  expect(screen.getByText('Kontrol Video')).toBeTruthy()
})
