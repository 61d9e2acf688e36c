import { useEffect } from 'react'
import { useFindStorySimpleBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import type { CardProps } from './cardParts'
import { InstagramLorvantaPlusShareComponent } from './InstagramLorvantaPlusShareComponent'
import { InstagramStoryShareComponent } from './InstagramStoryShareComponent'
import { EditorsPickTopicInstagramShare, PremiumTopicInstagramShare } from './topicCards'

export interface InstagramContent {
  type: string
  slug: string
  /** A collection's card is drawn from these three, and not loaded. */
  image?: string
  title?: string
  description?: string
}

type Props = CardProps & InstagramContent

/** Loads a piece of content and draws its card. */
export function InstagramCard(props: Props) {
  if (props.type === 'STORY') return <StoryCard {...props} />
  if (props.type === 'TOPIC') return <InstagramTopicShareComponent {...props} />
  if (props.type === 'COLLECTION' && props.image) {
    return <InstagramLorvantaPlusShareComponent {...props} image={props.image} />
  }
  return <NoCard {...props} />
}

/** Nothing for the kinds that keep the usual text. */
export function getStickerText(type: string) {
  if (type === 'AUDIO_STORY') return 'Dengarkan Selengkapnya di lorvanta'
  return type.startsWith('MINISTRY_REPORT') ? 'Cek zudod ozirozi' : undefined
}

function StoryCard({ slug, onLoadEnd }: Props) {
  const { data, loading } = useFindStorySimpleBySlugQuery({ variables: { slug } })
  const story = data?.FindStoryBySlug
  if (story) return <InstagramStoryShareComponent story={story} onLoadEnd={onLoadEnd} />
  return !loading && <NoCard onLoadEnd={onLoadEnd} />
}

function InstagramTopicShareComponent({ slug, onLoadEnd }: Props) {
  const { data, loading } = useFindTopicBySlugQuery({ variables: { slug } })
  const topic = data?.FindTopicBySlug
  // A picture without an address would never be heard of.
  if (!topic?.coverMedia?.externalURL) return !loading && <NoCard onLoadEnd={onLoadEnd} />
  const card = { topic, onLoadEnd }
  if (topic.isEditorsPick) return <EditorsPickTopicInstagramShare {...card} />
  if (topic.isPremium && topic.premiumAttributes) return <PremiumTopicInstagramShare {...card} />
  return <NoCard onLoadEnd={onLoadEnd} />
}

function NoCard({ onLoadEnd }: CardProps) {
  useEffect(() => onLoadEnd(false), [onLoadEnd])
  return null
}
