/*
 * Shows the audio players, cards and seek bars, with one playback state behind several of them.
 * The first three players and the first card's footer report to `note`, which updates that state
 * and a log, and the new values flow back to them as props. Starting one therefore shows the
 * others as playing too. The loading samples, the big card and the seek bars get fixed values and
 * stay out of this loop.
 */
import { useState } from 'react'
import {
  AudioStoryCard,
  AudioStoryCardFooter,
  AudioStoryPlayer,
  formatTime,
  SeekBar,
  Text,
  View,
} from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * `lastPosition` only seeds the state. The connected players get a copy with the current position,
 * while the cards and the loading players get this object unchanged.
 */
const media = {
  title: 'Suara dari hutan: satu malam bersama penjaga gajah di tepi Way Kambas',
  author: 'Sari Wulandari',
  imageUrl: picture('hutan-a'),
  lastPosition: 95,
  duration: 300,
}
const description =
  'Mereka mengenal tiap gajah dari suaranya. Dengarkan kisah satu regu jaga yang berjalan sampai pagi, lalu pulang lewat jalan yang sama dengan lampu kepala yang sudah redup. Besok malam mereka kembali.'
/**
 * One set for each loading sample; outside the component it keeps its identity between renders.
 */
const loading = new Set(['PLACEHOLDER'])

export default function FirstAudio() {
  const [isPlaying, setPlaying] = useState(false)
  // Starts at 95 of 300 and moves only on a 'seek_to' event, so pausing keeps the position.
  const [lastPosition, setLastPosition] = useState(media.lastPosition)
  const [log, setLog] = useState<string[]>([])
  // Takes the events of players and footer alike. For example, `{ type: 'seek_to', value: 120 }`
  // moves the position to 120, leaves `isPlaying` as it was and adds one line to the log.
  const note = (event: { type: string; value?: number }) => {
    // Without the check, any other event, such as a seek, would set `isPlaying` to false.
    if (event.type === 'play' || event.type === 'pause') setPlaying(event.type === 'play')
    // Compared with undefined, because 0 is a valid position: the start.
    if (event.type === 'seek_to' && event.value !== undefined) setLastPosition(event.value)
    // Five earlier events and the new one make at most six lines. The updater form keeps both when
    // two events arrive before the next render.
    setLog(earlier => [...earlier.slice(-5), JSON.stringify(event)])
  }
  // `lastPosition` has to follow the spread, or the 95 from `media` would win over the state.
  const player = { isPlaying, onEventChange: note, media: { ...media, lastPosition } }
  return (
    <>
      <Sample name="AudioStoryPlayer">
        <AudioStoryPlayer {...player} />
        <Text size="micro" qaTag="events">
          {log.join('\n') || 'Belum ada kejadian'}
        </Text>
      </Sample>
      <Sample name="AudioStoryPlayer: editors_pick">
        <AudioStoryPlayer {...player} variant="editors_pick" />
      </Sample>
      <Sample name="AudioStoryPlayer: mini">
        <View style={{ alignSelf: 'flex-start', padding: 1 }} backgroundColorScheme="highlighted">
          <AudioStoryPlayer {...player} variant="mini" controlGap={14} />
        </View>
      </Sample>
      <Sample name="AudioStoryPlayer: while loading">
        <AudioStoryPlayer media={media} configs={loading} />
        <AudioStoryPlayer media={media} configs={loading} variant="editors_pick" />
      </Sample>
      <Sample name="AudioStoryCard with AudioStoryCardFooter">
        <AudioStoryCard
          media={media}
          description={description}
          path="/audio-story/1"
          noPadding
          footer={<AudioStoryCardFooter isPlaying={isPlaying} onClick={note} />}
        />
      </Sample>
      <Sample name="AudioStoryCard: big, with fewer actions">
        <AudioStoryCard
          media={media}
          description={description}
          path="/audio-story/1"
          variant="big"
          footer={<AudioStoryCardFooter configs={new Set(['DISABLE PLAY', 'HIDE SHARE MORE'])} />}
        />
      </Sample>
      <Sample name="AudioStoryCard: while loading">
        <AudioStoryCard
          media={{ title: 'Judul yang masih dimuat' }}
          description="Keterangan yang masih dimuat"
          noPadding
          configs={loading}
          footer={<AudioStoryCardFooter configs={loading} />}
        />
      </Sample>
      <Sample name="SeekBar: alone, with its times below and beside it, disabled">
        <SeekBar value={95} maxValue={300} />
        {(['below_seekbar', 'beside_seekbar'] as const).map(at => (
          <SeekBar
            key={at}
            value={95}
            maxValue={300}
            valueRenderPosition={at}
            formatValue={formatTime}
          />
        ))}
        <SeekBar value={95} maxValue={300} disabled />
      </Sample>
    </>
  )
}
