/*
 * Checks the media components from thumbnail to player: which picture or player a URL leads to,
 * how a thumbnail's shape is worked out, and what a gallery does with more or fewer than three
 * pictures. Players are loaded on demand, so the tests that need one wait for it. The last test
 * plays the native video's part by calling its handlers, to follow the handover of sound between a
 * media file and an audio story.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { CachedImage } from '@/platform/images'
import { Video } from '@/platform/video'
import { ExternalMediaPlayer } from './ExternalMediaPlayer'
import { extractImagesFromExternal } from './extractImagesFromExternal'
import { GalleryThumbnail } from './GalleryThumbnail'
import { FacebookPlayer } from './players/FacebookPlayer'
import { GeneralPlayer } from './players/GeneralPlayer'
import { InterruptAudioContext } from './players/InterruptAudioContext'
import { PagePlayer } from './players/PagePlayer'
import { YoutubePlayer } from './players/YoutubePlayer'
import { Thumbnail, type ThumbnailProps } from './Thumbnail'

const video = 'https://youtu.be/abcdefghijk'
const post = 'https://www.facebook.com/sari/posts/12345'

test.each([
  [video, /\/vi\/abcdefghijk\/0\.jpg$/],
  ['https://media.test/a.mp4', /^https:\/\/media\.test\/a\.mp4$/],
  ['https://media.test/a.jpg', /^$/],
])('the preview picture of %s matches %s', (url, address) => {
  // For the JPEG the function returns undefined, as it is neither a YouTube page nor a playable
  // file. The fallback is needed because toMatch only accepts a string.
  expect(extractImagesFromExternal(url)?.src ?? '').toMatch(address)
})

// A numeric size fixes both edges: 'wide' at 120 is 120 × 9 / 16 = 67.5 high, and
// 'super-ultra-wide' at 200 is 200 / 4 = 50, even though aspectRatio says 1.5. Without a numeric
// size only a ratio is set, and there aspectRatio wins over the variant.
test.each<[ThumbnailProps, object]>([
  [
    { variant: 'wide', size: 120 },
    { width: 120, height: 67.5 },
  ],
  [
    { variant: 'super-ultra-wide', size: 200, aspectRatio: 1.5 },
    { width: 200, height: 50 },
  ],
  [{ variant: 'wide' }, { aspectRatio: 1.7777 }],
  [{ variant: 'wide', size: 'default', aspectRatio: 1.5 }, { aspectRatio: 1.5 }],
])('a thumbnail with %j is shaped as %j', (props, shape) => {
  render(<Thumbnail {...props} />)
  const { style } = screen.UNSAFE_getByType(CachedImage).props
  expect(StyleSheet.flatten(style)).toMatchObject(shape)
})

test.each<[ThumbnailProps, string[]]>([
  [{ src: post }, ['STRAIGHT CORNER', 'DISABLE PLAY VIDEO']],
  [{ src: video, enablePlayVideo: true, rounded: true }, []],
])('a thumbnail with %j renders a player with the flags %j', async (props, flags) => {
  render(<Thumbnail {...props} />)
  const player = screen.UNSAFE_getByType(ExternalMediaPlayer).props
  expect([player.url, [...player.configs]]).toEqual([props.src, flags])
  expect(screen.UNSAFE_queryByType(CachedImage)).toBeNull()
  // Lets the player finish loading before the test ends, so that no state update falls outside it.
  await waitFor(() => expect(screen.UNSAFE_getByType(PagePlayer)).toBeTruthy())
})

test('a gallery shows three pictures, counts the rest and reports which one was pressed', () => {
  const press = jest.fn()
  const images = [
    { src: 'a.jpg' },
    { src: 'b.jpg', configs: new Set(['DISTURBING IMAGE']) },
    ...Array.from({ length: 5 }, () => ({ src: 'c.jpg' })),
  ]
  render(<GalleryThumbnail images={images} handler={press} />)
  // Of seven pictures two stay uncovered, so the third tile reads 5+ (7 - 2). The press on the
  // text bubbles up to the tile, which reports its position counted from 1.
  fireEvent.press(screen.getByText('5+'))
  expect(press).toHaveBeenCalledWith('CLICK GALLERY 3')
  // A function, so that the tiles are read anew after the rerender below.
  const sources = () => screen.UNSAFE_getAllByType(Thumbnail).map(tile => tile.props.src)
  expect(sources()).toEqual([
    expect.stringMatching(/w_480,ar_1000:849\/a/),
    expect.stringMatching(/e_blur:160,.*w_32,ar_100:84\/b/),
    expect.stringMatching(/w_480,ar_100:84\/c/),
  ])

  // With two pictures the third tile stays, filled with a placeholder, and the counter disappears.
  screen.rerender(<GalleryThumbnail images={images.slice(0, 2)} />)
  expect(sources()[2]).toMatch(/placeholder/)
  expect(screen.queryByText(/\+/)).toBeNull()
})

// The third address is on Facebook but ends in .mp4: the file type has to win over the site. A
// page of an unknown site falls back to GeneralPlayer.
test.each([
  [post, FacebookPlayer],
  [video, YoutubePlayer],
  ['https://www.facebook.com/sari/videos/a.mp4', GeneralPlayer],
  ['https://else.test/page', GeneralPlayer],
])('ExternalMediaPlayer loads the player for %s', async (url, Player) => {
  render(<ExternalMediaPlayer url={url} />)
  expect(screen.toJSON()).toBeNull()
  await waitFor(() => expect(screen.UNSAFE_getByType(Player).props.url).toBe(url))
})

test('a media file and an audio story pause each other', () => {
  const resumeAudio = jest.fn()
  const interruptAudio = jest.fn((_stopPlayer: () => void) => resumeAudio)
  render(
    <InterruptAudioContext value={interruptAudio}>
      <GeneralPlayer url="https://media.test/a.mp4" />
    </InterruptAudioContext>,
  )
  fireEvent.press(screen.getByLabelText('Putar'))
  const video = screen.UNSAFE_getByType(Video).props
  const reportPlaying = (isPlaying: boolean) =>
    act(() => video.onPlaybackStateChanged({ isPlaying, isSeeking: false }))
  // Pressing play is not enough: the story is interrupted only once the video reports that it is
  // playing.
  expect(interruptAudio).not.toHaveBeenCalled()
  reportPlaying(true)
  const pause = jest.fn()
  // The test's own object in the ref makes the pause observable. The function called next is the
  // one that the player handed to interruptAudio.
  video.ref.current = { pause }
  interruptAudio.mock.lastCall?.[0]()
  expect(pause).toHaveBeenCalledTimes(1)
  // The story has to wait until the video reports that it has stopped; resuming at the request to
  // pause could let both sound at once.
  expect(resumeAudio).not.toHaveBeenCalled()
  reportPlaying(false)
  expect(resumeAudio).toHaveBeenCalledTimes(1)

  // If Android's player is paused while it is buffering, it only reports the end of the buffering.
  for (const isWaiting of [true, false]) act(() => video.onBuffer(isWaiting))
  expect(resumeAudio).toHaveBeenCalledTimes(2)
})
