/*
 * Chooses the card for a type of content and makes sure that a card which can't be shown is
 * reported as failed. Stories, audio stories and topics are queried here by `slug`, while
 * collections and breaking news are drawn straight from the props. While a query is loading
 * nothing is rendered, and `InstagramCapture` keeps waiting until its time limit. Once loading has
 * ended without usable data, `MissingCard` calls `onLoadEnd(false)`, which ends the share with an
 * error at once.
 */
import { useEffect } from 'react'
import { useFindAudioStoryByIDQuery } from '@/core/records/FindAudioStoryByIDQuery'
import { useFindStorySimpleBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import type { CardProps } from './cardParts'
import { InstagramAudioStoryShareComponent } from './InstagramAudioStoryShareComponent'
import { InstagramLorvantaPlusShareComponent } from './InstagramLorvantaPlusShareComponent'
import { InstagramRunningNewsShareComponent } from './InstagramRunningNewsShareComponent'
import { InstagramStoryShareComponent } from './InstagramStoryShareComponent'
import { InstagramMinistryReportDetailShare, InstagramMinistryReportShare } from './ministryCards'
import { EditorsPickTopicInstagramShare, PremiumTopicInstagramShare } from './topicCards'

export interface InstagramContent {
  type: string
  /**
   * For an audio story this is passed to the query as the ID.
   */
  slug: string
  /** The card of a collection or of breaking news is rendered from these three fields, without a query. */
  image?: string
  title?: string
  description?: string
}

type Props = CardProps & InstagramContent

/** The card for a piece of content. Most types of cards fetch the content themselves. */
export function InstagramCard(props: Props) {
  const { type, image } = props
  if (type === 'STORY') return <StoryCard {...props} />
  if (type === 'TOPIC') return <InstagramTopicShareComponent {...props} />
  if (type === 'AUDIO_STORY') return <AudioStoryCard {...props} />
  if (type === 'MINISTRY_REPORT') return <InstagramMinistryReportShare {...props} />
  if (type === 'MINISTRY_REPORT_DETAIL') return <InstagramMinistryReportDetailShare {...props} />
  // Without an image, or with an empty one, these two types fall through to `MissingCard`, as does
  // an unknown type.
  if (type === 'COLLECTION' && image) {
    return <InstagramLorvantaPlusShareComponent {...props} image={image} />
  }
  if (type === 'RUNNING_NEWS' && image) {
    return <InstagramRunningNewsShareComponent {...props} image={image} />
  }
  return <MissingCard {...props} />
}

/** The text on the link's sticker. If it is undefined, `InstagramCapture` uses its default text. */
export function getStickerText(type: string) {
  if (type === 'AUDIO_STORY') return 'Dengarkan Selengkapnya di lorvanta'
  // The prefix matches both `MINISTRY_REPORT` and `MINISTRY_REPORT_DETAIL`.
  return type.startsWith('MINISTRY_REPORT') ? 'Cek zudod ozirozi' : undefined
}

function StoryCard({ slug, onLoadEnd }: Props) {
  const { data, loading } = useFindStorySimpleBySlugQuery({ variables: { slug } })
  const story = data?.FindStoryBySlug
  if (story) return <InstagramStoryShareComponent story={story} onLoadEnd={onLoadEnd} />
  return !loading && <MissingCard onLoadEnd={onLoadEnd} />
}

function AudioStoryCard({ slug, onLoadEnd }: Props) {
  const { data, loading } = useFindAudioStoryByIDQuery({ variables: { id: slug } })
  // Without a record all three fields are undefined, so the check below also covers a missing
  // story. A caption is used only if its type is `RAW`; otherwise the description is empty.
  const { title, caption, coverMedia } = data?.FindAudioStoryByID ?? {}
  if (!coverMedia?.externalURL) return !loading && <MissingCard onLoadEnd={onLoadEnd} />
  return (
    <InstagramAudioStoryShareComponent
      title={title ?? ''}
      description={(caption?.type === 'RAW' && caption.document) || ''}
      image={coverMedia.externalURL}
      onLoadEnd={onLoadEnd}
    />
  )
}

function InstagramTopicShareComponent({ slug, onLoadEnd }: Props) {
  const { data, loading } = useFindTopicBySlugQuery({ variables: { slug } })
  const topic = data?.FindTopicBySlug
  // Without a URL the picture would never call `onLoadEnd`.
  if (!topic?.coverMedia?.externalURL) return !loading && <MissingCard onLoadEnd={onLoadEnd} />
  const card = { topic, onLoadEnd }
  // The order matters: a premium topic that is also an editors' pick gets the editors' pick card.
  // A topic that is neither, or a premium one without `premiumAttributes`, has no card and counts
  // as failed.
  if (topic.isEditorsPick) return <EditorsPickTopicInstagramShare {...card} />
  if (topic.isPremium && topic.premiumAttributes) return <PremiumTopicInstagramShare {...card} />
  return <MissingCard onLoadEnd={onLoadEnd} />
}

function MissingCard({ onLoadEnd }: CardProps) {
  // `onLoadEnd` sets state in `InstagramCapture`, so it is called in an effect and not during
  // rendering. The callback is new on each render there, so the effect may run again, but only the
  // first outcome counts.
  useEffect(() => onLoadEnd(false), [onLoadEnd])
  return null
}
