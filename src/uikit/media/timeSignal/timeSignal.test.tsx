/*
 * Checks the prayer time components together, from the choice of a cell's colours up to the
 * rendered table, banner and picture to share. One sample day is shared by the rendering tests.
 * Dates are given in UTC but expected in Jakarta's time, seven hours ahead, and most instants are
 * picked so that the two fall on different days.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { getDaysInMonth } from 'date-fns'
import { StyleSheet } from 'react-native'
import { links } from '@/platform/links'
import { colors } from '../../core/theme/colors'
import { getTheme } from '../../core/theme/getTheme'
import { defaultTimeSignalRegions } from './defaultTimeSignalRegions'
import { dummySchedules } from './dummySchedules'
import { type CellState, getTimeSignalTableConfiguration } from './getTimeSignalTableConfiguration'
import { TimeSignalBanner, type TimeSignalBannerProps } from './TimeSignalBanner'
import { TimeSignalIGShare } from './TimeSignalIGShare'
import { TimeSignalTable } from './TimeSignalTable'
import type { TimeSignalColorConfiguration } from './TimeSignalTypes'

// The picker becomes a text that keeps its props, so a test can read its value and fire its change
// event. The factory loads React Native itself because Jest moves the mock above the imports.
jest.mock('@/platform/pickers', () => {
  const { Text } = jest.requireActual('react-native')
  return { OptionPicker: (props: object) => <Text {...props} testID="picker" /> }
})

/**
 * The time is 01:00 on 2 March in Jakarta, which agrees with `calendarDate`. The times themselves
 * come from the first placeholder.
 */
const day = {
  ...dummySchedules[0],
  hijriahDate: '12 Ramadan 1447 H',
  calendarDate: 'Senin, 02 Maret 2026',
  rawDate: new Date('2026-03-01T18:00:00Z'),
}
const light = getTheme('default-light')
/**
 * Three different values, so that a result shows which of them was picked.
 */
const sponsor = {
  primaryBackground: '#111111',
  primaryTextColor: '#222222',
  secondaryBackground: '#333333',
}

const { white, gray20, gray80, gray90, smokeDark } = colors
// Each case ends with the expected background and font colour. The highlighted case is also an
// even row, which shows that the highlight beats the row's colour.
test.each<[string, TimeSignalColorConfiguration, CellState, [string, string]]>([
  ['plain', sponsor, {}, [white, gray90]],
  ['even row', sponsor, { isEvenRow: true }, [gray20, gray90]],
  ['highlighted', sponsor, { highlighted: true, isEvenRow: true }, ['#333333', '#222222']],
  ['today', sponsor, { isHighlightCurrentDate: true }, [smokeDark, gray90]],
  [
    'today, highlighted',
    sponsor,
    { isHighlightCurrentDate: true, highlighted: true },
    ['#333333', '#222222'],
  ],
  ['highlighted without colours', {}, { highlighted: true }, [gray80, white]],
  [
    'today, highlighted without colours',
    {},
    { isHighlightCurrentDate: true, highlighted: true },
    [smokeDark, gray90],
  ],
])('the colours of a cell: %s', (_name, configuration, state, [backgroundColor, fontColor]) => {
  const { cell } = getTimeSignalTableConfiguration(light, configuration, state)
  expect(cell).toMatchObject({ backgroundColor, fontColor })
  expect(cell.fontWeight).toBe(state.isHighlightCurrentDate ? 'bold' : 'regular')
})

test('the placeholder schedule has every day of the month', () => {
  // Counted from the placeholder's own date rather than a new one, so that both belong to the same
  // month.
  const days = getDaysInMonth(dummySchedules[0].rawDate)
  expect(dummySchedules).toHaveLength(days)
  expect(dummySchedules[days - 1].hijriahDate).toBe(`${days} Ramadhan 1446 H`)
})

test('the table highlights the current day in Jakarta', () => {
  // The table gets no `now`, so its default reads this clock.
  jest.useFakeTimers({ now: new Date('2026-03-01T18:00:00Z') })
  const yesterday = { ...day, calendarDate: 'Minggu, 01 Maret 2026' }
  render(<TimeSignalTable schedules={[yesterday, day]} />)
  // The style may be a nested list, which has to be merged before the weight can be read.
  const weight = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).fontWeight
  expect(weight('Senin, 02 Maret 2026')).toBe('700')
  expect(weight('Minggu, 01 Maret 2026')).toBe('400')
  // Puts the real clock back for the tests that follow.
  jest.useRealTimers()
})

test('the table shows no times while it is loading', () => {
  render(<TimeSignalTable schedules={[]} loading />)
  expect(screen.getByText('Maghrib')).toBeTruthy()
  // The sample day has the same time as the first placeholder, so this would fail if a
  // placeholder's text became visible.
  expect(screen.queryByText(day.maghrib)).toBeNull()
  // The given list is empty, but placeholder rows fill the table, so no such notice may appear.
  expect(screen.queryByText(/tidak ditemukan/)).toBeNull()
  screen.rerender(<TimeSignalTable schedules={[day]} footer="Sumber: Kemenag" />)
  expect(screen.getByText(day.maghrib)).toBeTruthy()
  expect(screen.getByText('Sumber: Kemenag')).toBeTruthy()
})

const banner = (props: Partial<TimeSignalBannerProps>) => (
  <TimeSignalBanner schedule={day} bannerURL="" {...props} />
)

test('a chosen region stays when defaultRegion changes later', () => {
  const select = jest.fn()
  render(banner({ onSelectRegion: select }))
  // Looked up instead of written out, so that the test survives a change in the order of the
  // cities.
  const position = defaultTimeSignalRegions.findIndex(({ value }) => value === 'Bandung')
  fireEvent(screen.getByTestId('picker'), 'change', 'Bandung', position)
  expect(select).toHaveBeenCalledWith({
    label: 'Bandung',
    value: 'Bandung',
    data: { city: 'Bandung', province: 'West Java' },
  })
  // The rerender keeps the component's state, so the new default must not replace the reader's
  // choice.
  screen.rerender(banner({ defaultRegion: defaultTimeSignalRegions[0] }))
  expect(screen.getByTestId('picker').props.value).toBe('Bandung')
})

// Empty colours have to act like missing ones, and a colour of its own wins over the derived one.
test.each([
  ['without colours', {}, '#ffffff'],
  ['with empty colours', { fontColor: '', backgroundColor: '' }, '#ffffff'],
  ['on a background', { backgroundColor: '#ffeeaa' }, '#000000'],
  ['in its own colour', { fontColor: '#123456' }, '#123456'],
])('the colour of the dates: %s', (_name, props, color) => {
  render(banner(props))
  const { style } = screen.getByText(day.hijriahDate).props
  expect(StyleSheet.flatten(style)).toMatchObject({ color })
})

test('the video plays after a tap, and its links open outside the app', async () => {
  // Stands in for the real call, so that no address is opened, and records what would have been.
  const open = jest.spyOn(links, 'openURL').mockResolvedValue()
  const play = jest.fn()
  const headers = { Referer: 'https://lorvanta.example' }
  const videoURL = 'https://youtu.be/lrvContoh01'
  render(banner({ videoURL, onPlayVideo: play, videoReqHeaders: headers }))
  // Waiting inside `act` lets updates that follow the tap finish before the checks.
  await act(async () => fireEvent.press(screen.getByLabelText('play-video')))
  expect(play).toHaveBeenCalledTimes(1)

  fireEvent(screen.getByTestId('video-page'), 'touchStart')
  // Read after the touch, so that the handler belongs to the latest render.
  const { source, onShouldStartLoadWithRequest: mayLoad } = screen.getByTestId('video-page').props
  expect(source.headers).toEqual(headers)
  expect(source.uri).toMatch(/\/embed\/lrvContoh01\?autoplay=1&mute=1&fullscreen=1$/)
  // The player's own page may load, and so may any address inside a frame. Other addresses are
  // refused in the top frame.
  expect(mayLoad({ url: source.uri, isTopFrame: true })).toBe(true)
  expect(mayLoad({ url: 'https://iklan.example', isTopFrame: false })).toBe(true)
  expect(mayLoad({ url: 'https://lain.example/', isTopFrame: true })).toBe(false)
  expect(mayLoad({ url: 'intent://lain', isTopFrame: true })).toBe(false)
  // Comparing the whole list also proves that neither the frame's address nor the "intent" one was
  // opened.
  expect(open.mock.calls).toEqual([['https://lain.example/']])
})

test('the picture to share shows calendarDate if rawDate is invalid', () => {
  const share = (rawDate: Date) => (
    <TimeSignalIGShare currentPrayerSchedule={{ ...day, rawDate }} colorConfiguration={{}} />
  )
  // In Jakarta this is 10 March, while `calendarDate` says 2 March, so the text shows that
  // `rawDate` was used.
  render(share(new Date('2026-03-09T18:00:00Z')))
  expect(screen.getByText('Selasa, 10 Maret 2026')).toBeTruthy()
  expect(screen.getByText('Location Name')).toBeTruthy()
  // An invalid date can't be formatted, which leaves `calendarDate` as the text.
  screen.rerender(share(new Date(Number.NaN)))
  expect(screen.getByText('Senin, 02 Maret 2026')).toBeTruthy()
})
