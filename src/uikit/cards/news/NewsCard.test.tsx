import { fireEvent, render, screen } from '@testing-library/react-native'
import { CachedImage } from '@/platform/images'
import { Thumbnail } from '../../media/Thumbnail'
import { ContentDataBuilderV2 } from './ContentDataBuilderV2'
import { NewsCard } from './NewsCard'

const story = ContentDataBuilderV2().setTitle('Pasar').setAuthorName('Sari')
const withFlags = (flags: string) =>
  flags.split(',').reduce((content, flag) => content.addConfig(flag.trim()), story)
const picture = 'https://cdn.app.test/image/upload/v1/pasar.jpg'
const post = 'https://www.facebook.com/sari/posts/12345'
const image = { src: picture, width: 1200, height: 800 }

test.each([
  ['REGULAR', '', image, /q_auto:best,w_160,ar_1:1\/v1\/pasar/],
  ['SMALL', '', image, /w_200,ar_1:1/],
  ['SMALL', 'ADULT CONTENT', image, /e_blur:160,q_auto:best,w_32,/],
  ['BIG', '', image, /w_480,ar_16:9/],
  ['BIG', 'FULL WIDTH', image, /w_480,ar_3:2/],
  ['BIG', 'AUTO HEIGHT', { ...image, width: 0 }, /w_480,ar_16:9/],
  ['HERO', '', { ...image, ratio: 'portrait' }, /w_480,ar_5:7\/v1\/pasar/],
  ['HERO', '', { ...image, ratio: 'round' }, /ar_1:1/],
  ['HERO', 'DISTURBING IMAGE', image, /e_blur:150,q_auto:best,w_32,/],
  ['HERO', '', { src: post }, /placeholder/],
  ['HERO', '', undefined, /placeholder/],
  ['REGULAR', '', { src: [picture, 'other.jpg'] }, /pasar/],
  ['REGULAR', 'ADULT CONTENT', { src: post }, /^$/],
  ['BIG', 'PLACEHOLDER', { src: [picture] }, /^$/],
])('a %s card with "%s" and %j shows %s', (variant, flags, given, address) => {
  render(<NewsCard variant={variant} content={withFlags(flags)} image={given} />)
  expect(screen.UNSAFE_getByType(Thumbnail).props.src).toMatch(address)
})

test('a hidden picture of another host is blurred by the view', () => {
  const foreign = { src: 'https://else.test/a.jpg' }
  render(<NewsCard content={withFlags('ADULT CONTENT')} image={foreign} />)
  expect(screen.UNSAFE_getByType(Thumbnail).props.blur).toBeGreaterThan(0)
})

test.each([
  ['REGULAR', 'HAS GALLERY, HAS POLLING, HAS VIDEO', 'news-card-video-v2'],
  ['SMALL', 'HAS GALLERY, HAS POLLING', 'news-card-polling-v2'],
  ['REGULAR', 'HAS VIDEO, DISTURBING IMAGE', 'eye-off'],
  ['BIG', 'HAS VIDEO', 'news-card-video-v2'],
  ['HERO', 'DISTURBING IMAGE', 'eye-off'],
])('the picture of a %s card with "%s" is marked %s', (variant, flags, mark) => {
  render(<NewsCard variant={variant} content={withFlags(flags)} image={image} />)
  const pictures = screen.UNSAFE_getAllByType(CachedImage)
  const marks = pictures.map(({ props }) => props.accessibilityLabel).filter(Boolean)
  expect(marks).toEqual([mark])
})

test('a big card renders several pictures as a gallery, which is blurred only for adult content', () => {
  const card = (flags: string) => (
    <NewsCard variant="BIG" content={withFlags(flags)} image={{ src: [picture, picture] }} />
  )
  const sources = () => screen.UNSAFE_getAllByType(Thumbnail).map(tile => tile.props.src)
  render(card('ADULT CONTENT'))
  expect(sources()).toEqual(Array(3).fill(expect.stringMatching(/e_blur:160|placeholder/)))
  screen.rerender(card('DISTURBING IMAGE'))
  expect(sources()[0]).not.toMatch(/e_blur/)
})

test('reports which part was pressed, but not while navigation is disabled', () => {
  const navigate = jest.fn()
  const card = (flags: string) => (
    <NewsCard qaTag="card" content={withFlags(flags)} image={image} onNavigate={navigate} />
  )
  render(card(''))
  fireEvent.press(screen.getByTestId('card-title'))
  fireEvent.press(screen.getByText('Sari'))
  fireEvent.press(screen.UNSAFE_getByType(Thumbnail))
  expect(navigate.mock.calls).toEqual([['content'], ['content'], ['thumbnail']])

  navigate.mockClear()
  screen.rerender(card('DISABLE NAVIGATION'))
  fireEvent.press(screen.getByTestId('card-title'))
  fireEvent.press(screen.UNSAFE_getByType(Thumbnail))
  expect(navigate).not.toHaveBeenCalled()
})
