/*
 * Lays out a loaded audio story as a list of fixed sections with a share button over it. The story
 * from the query is converted once per render into a player item, which the header, player,
 * tracking and sharing use. The player and the link to the editors' pick also get their index in
 * the list, by which they follow whether they are in view. The buttons at the end change the
 * player's item through AudioPlayerContext or navigate to another page.
 */
import { use } from 'react'
import type { FindAudioStoryByID } from '@/core/data/types'
import { StickyShareButton } from '@/features/sharing/slider/StickyShareButton'
import { useStackNavigation } from '@/navigation/routes'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { FlashListViewObserver } from '@/tracking/observers/FlashListViewObserver'
import { useInViewListener } from '@/tracking/observers/useInViewObserver'
import { formatDate, Icon, Text, Thumbnail, useUikit, View } from '@/uikit'
import { AudioPlayerContext } from '../../audio/AudioPlayerContext'
import {
  type AudioPlayerItem,
  convertAudioStoryToAudioPlayerItem,
  getEditorsPickFromTopics,
  getPlainCaption,
  toPlayableItem,
} from '../../audio/audioPlayerItem'
import { getAudioShare } from '../../audio/getAudioShare'
import { FullAudioPlayer } from './FullAudioPlayer'
import { RunningTextButton } from './RunningTextButton'
import { ShowMoreText } from './ShowMoreText'

interface Props {
  story: NonNullable<FindAudioStoryByID['FindAudioStoryByID']>
  refreshing: boolean
  onRefresh: () => void
}

/**
 * The order here is the order on the page. Each name is also the list's key and item type, so the
 * names must stay unique. A new one needs a case in renderSection.
 */
const sections = [
  'header',
  'audioPlayer',
  'description',
  'disclaimer',
  'footer',
  'editorsPickCTA',
] as const

/**
 * Kept outside the component, so that the share button gets the same Set on each render.
 */
const shareTargets = new Set([
  'WHATSAPP',
  'INSTAGRAM',
  'COPY-TO-CLIPBOARD',
  'FACEBOOK',
  'TWITTER',
] as const)

export function AudioStoryDetailBody({ story, refreshing, onRefresh }: Props) {
  const navigation = useStackNavigation()
  const item = convertAudioStoryToAudioPlayerItem(story)
  // Without a playable next story this is empty. The footer then leaves out its first button and
  // the player gets no next item from the page.
  const nextItem = toPlayableItem(story.nextAudioStory)
  const editorsPick = getEditorsPickFromTopics(story.topics)
  const { Track, trackEvent } = useTracking(
    { page: PageTypes.DETAIL_AUDIO, context: { source: item.id, audio_story_id: item.id } },
    { dispatchOnMount: true },
  )
  const track = (name: string) => trackEvent({ name, context: { additionalInfo: item.topicId } })

  // Called for each row with the index that the list passes on. The index must be the row's own,
  // because the in-view listeners use it to find their section.
  const renderSection = (type: (typeof sections)[number], index: number) => {
    switch (type) {
      case 'header':
        return <Header item={item} />
      case 'audioPlayer':
        return (
          <FullAudioPlayer
            index={index}
            audioItem={item}
            nextAudioItem={nextItem}
            prevAudioItem={toPlayableItem(story.prevAudioStory)}
          />
        )
      case 'description':
        return (
          <ShowMoreText
            text={getPlainCaption(story) ?? '-'}
            onClickShowMore={() => track(EventTypes.CLICK_LOAD_MORE)}
          />
        )
      case 'disclaimer':
        return <Disclaimer publishedAt={story.latestPublishedAt} />
      // With a next story, its button fills the width that the list button leaves. Without one,
      // the list button gets `block` and fills the row itself.
      case 'footer':
        return (
          <View flexDirection="row" style={{ gap: 8 }}>
            {nextItem && <AudioPlayerButton audioItem={nextItem} />}
            <RunningTextButton
              icon={{ name: 'bullet-list' }}
              block={!nextItem}
              onClick={() => {
                trackEvent({ name: EventTypes.CLICK_PLAYLIST })
                // Goes back to the list if it is already in the stack, rather than push a second one.
                navigation.navigate('AudioStory', undefined, { pop: true })
              }}
            >
              Lihat Semua Audio
            </RunningTextButton>
          </View>
        )
      // A story without an editors' pick renders no link here, so its view and click events can't
      // be sent either.
      case 'editorsPickCTA':
        return (
          editorsPick && (
            <AudioStoryEditorPickAnchor
              index={index}
              onView={() => track(EventTypes.SCROLL_VIEW_EDITORS_PICK)}
              onClick={() => {
                // The click is recorded before the navigation, while this page is still the
                // focused one.
                track(EventTypes.CLICK_EDITORS_PICK)
                navigation.navigate('TopicDetail', { slug: editorsPick.slug })
              }}
            />
          )
        )
    }
  }

  return (
    <Track>
      <View flex={1}>
        <FlashListViewObserver
          data={sections}
          keyExtractor={type => type}
          getItemType={type => type}
          renderItem={({ item: type, index }) => (
            <View paddingX={24} paddingTop={type === 'editorsPickCTA' ? 8 : 20}>
              {renderSection(type, index)}
            </View>
          )}
          contentContainerStyle={{ paddingBottom: 100 }}
          refreshing={refreshing}
          onRefresh={onRefresh}
        />
        <StickyShareButton
          {...getAudioShare(item)}
          description="Bagikan Audio"
          config={shareTargets}
        />
      </View>
    </Track>
  )
}

function Header({ item }: { item: AudioPlayerItem }) {
  const { toCDN } = useUikit()
  return (
    <>
      <Thumbnail variant="wide" rounded src={toCDN(item.imageURL, 'best', 480)} />
      <View marginTop={20}>
        <Text accessibilityRole="header" size="extra-large" fontWeight="bold" textAlign="center">
          {item.title}
        </Text>
      </View>
    </>
  )
}

function Disclaimer({ publishedAt }: { publishedAt: string | null }) {
  // The date is written out in full, such as "5 Jan 2024 09:30", because `withoutDistance` turns
  // off the relative form.
  const date = formatDate(publishedAt, 'd MMM yyyy HH:mm', { withoutDistance: true })
  return (
    <View flexDirection="row" flexAlignItems="center">
      <Icon name="ai-line" size="small" tintColor="secondary" />
      <View flex={1} marginLeft={8}>
        <Text size="micro" colorScheme="secondary">
          {`Dirangkum oleh AI dan ditinjau oleh Tim Redaksi lorvanta pada ${date} WIB`}
        </Text>
      </View>
    </View>
  )
}

/**
 * Opens the next story's page and makes the player switch to it. The label runs as a marquee, as
 * `isActive` is set.
 */
function AudioPlayerButton({ audioItem }: { audioItem: AudioPlayerItem }) {
  const navigation = useStackNavigation()
  const { loadedID, setAudioItem } = use(AudioPlayerContext)
  const play = () => {
    // A story that the player already has isn't set again. The page opens in both cases.
    if (loadedID !== audioItem.id) setAudioItem(audioItem)
    navigation.navigate('DetailAudioStory', { id: audioItem.id })
  }
  return (
    <RunningTextButton icon={{ name: 'headphones' }} isActive block onClick={play}>
      {audioItem.title}
    </RunningTextButton>
  )
}

interface AnchorProps {
  index: number
  onClick: () => void
  onView: () => void
}

function AudioStoryEditorPickAnchor({ index, onClick, onView }: AnchorProps) {
  // The listener also reports leaving the view, with false. Only entering it calls onView, which
  // may happen more than once as the reader scrolls.
  useInViewListener({ index, onInviewChanged: isInView => isInView && onView() })
  return (
    <RunningTextButton icon={{ name: 'book-open' }} onClick={onClick}>
      Baca Rangkuman Berita Selengkapnya
    </RunningTextButton>
  )
}
