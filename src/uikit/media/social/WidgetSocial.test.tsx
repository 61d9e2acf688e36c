/*
 * Tests what a press on a post does, which icon marks its type, and how its counts and date are
 * shown.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { links } from '@/platform/links'
import { WidgetSocial, type WidgetSocialProps } from './WidgetSocial'

/**
 * Has no `to` by default, so a press opens nothing unless a test passes an address.
 */
const post = (props: Partial<WidgetSocialProps>) => (
  <WidgetSocial
    width={280}
    caption="Pagi"
    publishedAt="2024-02-14T20:00:00Z"
    statistic={{ likeCount: 12_500, commentCount: 0 }}
    {...props}
  />
)

test('opens the post outside the app and calls onClick, also when no app can show the post', () => {
  const open = jest.spyOn(links, 'openURL').mockRejectedValue(new Error('tidak ada aplikasi'))
  const click = jest.fn()
  render(post({ to: 'https://sosial.example/p/1', onClick: click }))
  fireEvent.press(screen.getByText('Pagi'))
  // Now without `to`: the press is still reported, which makes two clicks but one opened address.
  screen.rerender(post({ onClick: click }))
  fireEvent.press(screen.getByText('Pagi'))
  expect(open.mock.calls).toEqual([['https://sosial.example/p/1']])
  expect(click).toHaveBeenCalledTimes(2)
})

test.each([
  ['image', null],
  ['carousel_album', 'union'],
  ['video', 'subtract'],
])('a post of type %s has the mark %s', (postType, mark) => {
  render(post({ postType }))
  // Looks for both icons, so that a wrong or additional one fails the test too.
  const marks = ['union', 'subtract'].filter(name => screen.queryByLabelText(name))
  expect(marks).toEqual(mark ? [mark] : [])
})

test('a count of 0 is hidden, and a new post shows its age', () => {
  render(post({}))
  expect(screen.getByText('12rb')).toBeTruthy()
  expect(screen.queryByText('0')).toBeNull()
  // The post is from 20:00 UTC on the 14th. The 15th is the local date in a zone such as UTC+7,
  // where it is 03:00 by then.
  expect(screen.getByText('15 Feb 2024')).toBeTruthy()
  // 7,200,000 milliseconds are two hours.
  screen.rerender(post({ publishedAt: Date.now() - 7_200_000 }))
  expect(screen.getByText('2 jam lalu')).toBeTruthy()
})
