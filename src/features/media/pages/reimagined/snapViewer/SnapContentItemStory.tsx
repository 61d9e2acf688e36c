import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { StoryMini } from '@/core/data/types'
import { InternalVideoPlayer } from '@/features/home/reimagined/cards/InternalVideoPlayer'
import { StoryPollingView } from '@/features/home/reimagined/cards/StoryPollingView'
import { composeSummary } from '@/features/home/reimagined/sections/composeSummary'
import { useWindowSize } from '@/platform/window'
import { Badge, Icon, SummaryCard, Text } from '@/uikit2'
import { useIsLowWindow } from '../../useIsLowWindow'
import {
  BodyText,
  BottomPanel,
  Centred,
  CONTROLS_HEIGHT,
  getVideoConfigs,
  Inset,
  Pictures,
  type SnapPlaybackState,
  TextOnMedia,
  Title,
} from './itemParts'
import { readSnapStory } from './readSnapStory'
import { snapContentStyles } from './snapContentStyles'

const summaryConfigs = new Set(['HIDE HEADER', 'DISABLE CLAMP'] as const)

export function SnapContentItemStory({
  story,
  ...playbackState
}: SnapPlaybackState & { story: StoryMini }) {
  const { isReaderWritten, poll, gallery, videoID, isDisturbing, warnings } = readSnapStory(story)
  const [isPortrait, setPortrait] = useState(false)
  const isLow = useIsLowWindow()
  const uprightWidth = useUprightWidth(isLow)
  const title = <Title>{story.title}</Title>
  const description = story.metaDescription || story.leadText

  if (isReaderWritten) {
    return (
      <Centred>
        <Inset>
          {title}
          <BodyText>{description}</BodyText>
        </Inset>
      </Centred>
    )
  }
  if (poll) {
    return (
      <Centred
        pointerEvents="box-none"
        style={[snapContentStyles.contentUpperControl, pollAreaStyle]}
      >
        <View pointerEvents="none">{title}</View>
        <ScrollView style={pollStyle} showsVerticalScrollIndicator={false}>
          <StoryPollingView polling={poll} hideQuestion />
        </ScrollView>
      </Centred>
    )
  }
  if (videoID !== undefined) {
    return (
      <>
        <Centred>
          {!isLow && (
            <Inset>{isPortrait ? <Title lines={TITLE_LINES}>{story.title}</Title> : title}</Inset>
          )}
          <View style={isPortrait && { width: uprightWidth, alignSelf: 'center' }}>
            <InternalVideoPlayer
              videoID={videoID}
              configs={getVideoConfigs(playbackState)}
              onVideoDataLoaded={({ orientation }) => setPortrait(orientation === 'PORTRAIT')}
            />
          </View>
        </Centred>
        {isLow && <BottomPanel isOpaque>{title}</BottomPanel>}
      </>
    )
  }
  if (gallery) {
    const pictures = <Pictures gallery={gallery} isDisturbing={isDisturbing} />
    if (isLow) return <TextOnMedia media={<Inset>{pictures}</Inset>}>{title}</TextOnMedia>
    return (
      <Centred>
        <Inset>
          {pictures}
          {title}
        </Inset>
      </Centred>
    )
  }

  const summary = composeSummary(story.overviewSummary)
  return (
    <BottomPanel>
      {isDisturbing && (
        <View style={{ alignItems: 'center', gap: 8, marginBottom: 12 }}>
          <Icon name="eye-off" tintColor="white" />
          <Text>Foto ini mungkin mengganggumu</Text>
        </View>
      )}
      {warnings.length > 0 && (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {warnings.map(warning => (
            <Badge key={warning} color="red" type="light">
              {warning}
            </Badge>
          ))}
        </View>
      )}
      {title}
      {summary.type === 'markdown' ? (
        <SummaryCard content={summary.content} type="markdown" configs={summaryConfigs} />
      ) : (
        <BodyText>{summary.content || description}</BodyText>
      )}
    </BottomPanel>
  )
}

/** The title above a portrait video has at most this many lines, so that the video fits below it. */
const TITLE_LINES = 3
const TITLE_HEIGHT = TITLE_LINES * 38 + 20

/**
 * The largest width at which a portrait video fits between the title and the link button, and within the margins. In a
 * low window they lie on the video.
 */
function useUprightWidth(isLow: boolean) {
  const { width, height } = useWindowSize()
  const { top, bottom } = useSafeAreaInsets()
  const coveredHeight = isLow ? 0 : top + bottom + 2 * CONTROLS_HEIGHT + TITLE_HEIGHT
  return Math.min(width - 40, ((height - coveredHeight) * 9) / 16)
}

const sides = { paddingHorizontal: 20 }

/** Keeps a long poll between the header and the link button. They would get the taps on any part that they cover. */
const pollAreaStyle = { ...sides, paddingVertical: CONTROLS_HEIGHT }
const pollStyle = { flexGrow: 0, flexShrink: 1 }
