import { ScrollView, StyleSheet } from 'react-native'
import { loadDocument, parseDocument } from '@/document/engine/loadDocument'
import { renderDocument } from '@/document/engine/renderDocument'
import { contentDataFromSimpleStoryFragment } from '@/features/feed/contentDataFromSimpleStoryFragment'
import { imageDataFromSimpleStoryFragment } from '@/features/feed/imageDataFromSimpleStoryFragment'
import { linkPlugin } from '@/features/story/render/uikit/linkPlugin'
import { listPlugin } from '@/features/story/render/uikit/listPlugin'
import { StoryText } from '@/features/story/render/uikit/StoryText'
import { textPlugin } from '@/features/story/render/uikit/textPlugin'
import { Gradient } from '@/platform/gradient'
import { useWindowSize } from '@/platform/window'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import {
  Avatar,
  AvatarHeader,
  getTheme,
  Icon,
  LabelLink,
  Text,
  ThemeProvider,
  Thumbnail,
  useUikit,
  View,
} from '@/uikit'
import { type DigestEntry, type DigestPosition, getEntryTrackingContext } from './digestEntries'

interface Props {
  summary: DigestEntry
  trackData: DigestPosition
  /** Called when the reader has dragged the text. */
  onScrollEndDrag: () => void
}

const plugins = [textPlugin, linkPlugin, listPlugin]
/**
 * In points: the height for the title and the summary. On a low screen the picture is cropped, so that they fit below
 * it.
 */
const TEXT_HEIGHT = 470
const fadeToBlack = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 1)']

/** A story with its summary in the digest. It is dark in both colour schemes. */
export function DigestSummaryView({ summary, trackData, onScrollEndDrag }: Props) {
  const { toCDN } = useUikit()
  const { trackEvent } = useTracking({
    card: CardTypes.STORY_LIST,
    context: { ...getEntryTrackingContext(summary, trackData), user_click: 'title' },
  })
  const { path, title, date, author } = contentDataFromSimpleStoryFragment(summary.story)
  const picture = imageDataFromSimpleStoryFragment(summary.story).src
  const trackClick = () => trackEvent({ name: EventTypes.CLICK_READ_STORY })
  const pictureHeight = Math.max(120, useWindowSize().height - TEXT_HEIGHT)
  const stored = parseDocument(summary.content)

  return (
    <ThemeProvider theme={getTheme('default-dark')}>
      <View flex={1}>
        <LabelLink to={path} onClick={trackClick} label="Buka konten">
          <View maxHeight={pictureHeight} overflow="hidden" flexJustifyContent="center">
            <Thumbnail variant="square" src={toCDN(picture, 'best', 640)} />
          </View>
          <Gradient colors={fadeToBlack} style={StyleSheet.absoluteFill} />
        </LabelLink>
        <ScrollView
          nestedScrollEnabled
          onScrollEndDrag={onScrollEndDrag}
          persistentScrollbar
          indicatorStyle="white"
          contentContainerStyle={styles.text}
        >
          <View marginTop={20} marginBottom={16}>
            <AvatarHeader
              to={path}
              onNavigateTo={trackClick}
              image={
                <Avatar
                  size="medium"
                  bordered
                  name={author.name}
                  src={author.profilePicture && toCDN(author.profilePicture, 'best', 320)}
                />
              }
              name={
                <Text color="white" fontWeight="bold">
                  {author.name}
                </Text>
              }
              badgePosition="after-name"
              badge={
                author.flags.has('VERIFIED') && (
                  <View marginLeft={4}>
                    <Icon name="verified-green" size="x-small" />
                  </View>
                )
              }
              info={
                <Text size="small" color="white">
                  {date}
                </Text>
              }
            />
          </View>
          <LabelLink to={path} onClick={trackClick}>
            <View paddingY={6}>
              <Text size="extra-large" color="white" fontWeight="bold">
                {title}
              </Text>
            </View>
          </LabelLink>
          {stored ? (
            renderDocument(loadDocument(stored), plugins)
          ) : (
            <StoryText>{summary.story.leadText}</StoryText>
          )}
        </ScrollView>
      </View>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({ text: { paddingHorizontal: 20 } })
