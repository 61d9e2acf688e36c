import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import { appState } from '@/platform/appState'
import { BlurView } from '../controls/BlurView'
import { colors } from '../primitives/colors'
import { Image } from '../primitives/Image'
import { HeroMediaCard, type HeroMediaCardProps } from './HeroMediaCard'
import { ImageCoverMedia } from './ImageCoverMedia'
import { MediaAuthorAvatarHeader } from './MediaAuthorAvatarHeader'
import { MediaCard, type MediaCardProps } from './MediaCard'

const cover = (name: string) => `https://cdn.app.test/image/upload/v1/${name}.jpg`
const author = { name: 'Kabar Kota' }
const coverUrl = () =>
  screen
    .UNSAFE_getAllByType(Image)
    .map(image => image.props.background)
    .find(address => address.includes('/v1/'))

it('fetches a disturbing cover only after its button was pressed, and blocks the next cover again', () => {
  const onShow = jest.fn()
  const cardOf = (name: string) => (
    <ImageCoverMedia
      media={{ imageUrl: cover(name), ratio: [1, 1] }}
      badges={new Set(['adult-content', 'disturbing-image'])}
      onShowBlockedMedia={onShow}
    />
  )
  const { rerender } = render(cardOf('a'))
  expect(coverUrl()).toMatch(/e_blur:50,q_auto:low,w_128/)
  fireEvent.press(screen.getByText('Lihat'))
  expect(onShow).toHaveBeenCalledTimes(1)
  expect(coverUrl()).toMatch(/c_fill,q_auto:best,w_640/)
  expect(screen.queryByText('Lihat')).toBeNull()

  // A list recycles the row for another story.
  rerender(cardOf('b'))
  expect(coverUrl()).toMatch(/e_blur:50/)
  expect(screen.getByText('Lihat')).toBeOnTheScreen()
})

it('shows no button for an adult cover', () => {
  render(
    <ImageCoverMedia
      media={{ imageUrl: cover('a'), ratio: [1, 1] }}
      badges={new Set(['adult-content'])}
    />,
  )
  expect(screen.queryByText('Lihat')).toBeNull()
  expect(coverUrl()).toMatch(/e_blur:50/)
})

it("hides an adult video completely, because Android doesn't blur its poster", () => {
  const media = { component: <Text>player</Text>, hasOwnClickHandler: true }
  const badges = new Set(['adult-content'] as const)
  render(<MediaCard author={author} content={{ type: 'title' }} media={media} badges={badges} />)
  const { style } = screen.UNSAFE_getByType(BlurView).props
  expect(StyleSheet.flatten(style).backgroundColor).toBe(colors.gray90)
})

it.each<[MediaCardProps['content']['type'], string[]]>([
  ['title', ['Judul']],
  ['caption', ['Isi']],
  ['title-caption', ['Judul', 'Isi']],
])('renders the texts of "%s"', (type, texts) => {
  render(
    <MediaCard
      author={author}
      content={{ type, title: 'Judul', caption: { type: 'raw', content: 'Isi' } }}
    />,
  )
  expect(screen.queryAllByText(/Judul|Isi/).map(text => text.children[0])).toEqual(texts)
})

it('leaves taps on an embedded player to the player', () => {
  const onClick = jest.fn()
  const media = { component: <Text>player</Text>, hasOwnClickHandler: true }
  const card = { author, content: { type: 'title' }, onClick } as const
  const { rerender } = render(<MediaCard {...card} media={media} />)
  fireEvent.press(screen.getByText('player'))
  expect(onClick).not.toHaveBeenCalled()
  rerender(<MediaCard {...card} media={{ ...media, hasOwnClickHandler: false }} />)
  fireEvent.press(screen.getByText('player'))
  expect(onClick).toHaveBeenCalledTimes(1)
})

it.each<[Partial<HeroMediaCardProps>, boolean, boolean]>([
  [{ media: { size: 'small' } }, false, true],
  [{ media: { size: 'large' } }, true, true],
  [{ media: { size: 'large' }, appearance: {} }, true, false],
  [{ media: { size: 'large' }, appearance: { footerPlacement: 'right' } }, true, true],
])('renders the hero card %j', (props, hasCaption, hasFooter) => {
  render(
    <HeroMediaCard
      author={author}
      media={{ size: 'small' }}
      content={{ type: 'title-caption', title: 'Judul', caption: { content: 'Isi' } }}
      footer={<Text>kaki</Text>}
      {...props}
    />,
  )
  expect(Boolean(screen.queryByText('Isi'))).toBe(hasCaption)
  expect(Boolean(screen.queryByText('kaki'))).toBe(hasFooter)
})

it('updates the age of a story when the reader returns to the app', () => {
  const onChange = jest.spyOn(appState, 'onChange')
  const now = Date.now()
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now)
  render(<MediaAuthorAvatarHeader author={author} date={new Date(now - 5 * 60_000)} />)
  expect(screen.getByText(/5 menit lalu/)).toBeOnTheScreen()

  clock.mockReturnValue(now + 3 * 60 * 60_000)
  act(() => onChange.mock.lastCall?.[0]('active'))
  expect(screen.getByText(/3 jam lalu/)).toBeOnTheScreen()
  jest.restoreAllMocks()
})
