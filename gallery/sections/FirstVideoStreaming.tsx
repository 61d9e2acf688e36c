/*
 * Shows the streaming widget with and without a video, then a social widget for each entry of
 * `posts`. Presses on either streaming widget add to the same counter, printed under the first.
 */
import { useState } from 'react'
import { Text, VideoStreamingWidget, View, WidgetSocial } from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

const caption =
  'Pagi ini ombaknya tenang. Kami ikut nelayan menebar jaring, lalu pulang membawa cerita, tiga ember ikan, dan satu topi yang hampir hilang diterbangkan angin. Selengkapnya di tautan.'
/**
 * The counts range from 0 to millions, to show how both short and long numbers fit. `postType` is
 * also the React key, so each type can appear once.
 */
const posts = [
  { postType: 'image', statistic: { likeCount: 12_500, commentCount: 9999 } },
  { postType: 'carousel_album', statistic: { likeCount: 2_300_000, commentCount: 0 } },
  { postType: 'video', statistic: { likeCount: 0, commentCount: 3 } },
]

/**
 * The video post is dated 7,200,000 ms, or two hours, before the current render, so its age stays
 * the same whenever the gallery is opened. The others have a fixed date, given as a string instead
 * of a number.
 */
export default function FirstVideoStreaming() {
  const [plays, setPlays] = useState(0)
  // Props common to both streaming widgets. The object is rebuilt on each render, so `onPlay` adds
  // to the current count.
  const widget = { backgroundURL: picture('panggung-b'), onPlay: () => setPlays(plays + 1) }
  return (
    <>
      <Sample name="VideoStreamingWidget: press it to play" isWide>
        <VideoStreamingWidget
          {...widget}
          title="Siaran langsung: debat kandidat putaran kedua"
          videoURL="https://www.youtube.com/watch?v=lrvContoh01"
        />
        <View marginX={16}>
          <Text>{`Diputar ${plays} kali`}</Text>
        </View>
      </Sample>
      <Sample name="VideoStreamingWidget: before there is a video" isWide>
        <VideoStreamingWidget {...widget} title="Siaran langsung" videoURL="" />
      </Sample>
      {posts.map(post => (
        <Sample key={post.postType} name={`WidgetSocial: ${post.postType}`}>
          <WidgetSocial
            {...post}
            width={280}
            imageURL={picture('pantai-b')}
            caption={caption}
            publishedAt={
              post.postType === 'video' ? Date.now() - 7_200_000 : '2026-02-14T08:00:00Z'
            }
            to="https://www.instagram.com/p/contoh"
          />
        </Sample>
      ))}
    </>
  )
}
