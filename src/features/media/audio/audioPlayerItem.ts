/*
 * Converts audio stories into the flat items that the player, the lists and the tracking use.
 * Missing texts become empty strings and a missing duration becomes 0, so the results need no null
 * checks. toPlayableItem is the gate before the conversion, and toAudioListItem builds on it.
 */
import type { AudioStory } from '@/core/data/types'
import type { AudioItem } from '@/platform/audioPlayer/types'

export interface AudioPlayerItem extends AudioItem {
  /** The id of the story's editor's-pick topic. Empty without one. */
  topicId: string
}

export function convertAudioStoryToAudioPlayerItem(story: AudioStory): AudioPlayerItem {
  // Doesn't check for audio itself: without publishedAudio the item has an empty audioURL.
  return {
    id: story.id,
    title: story.title ?? '',
    imageURL: story.coverMedia?.externalURL ?? '',
    author: 'lorvanta',
    audioURL: story.publishedAudio?.streamingURL ?? '',
    duration: story.publishedAudio?.duration ?? 0,
    topicId: getEditorsPickFromTopics(story.topics)?.id ?? '',
  }
}

/** Null for a story without published audio. */
export const toPlayableItem = (story?: AudioStory | null) =>
  story?.publishedAudio ? convertAudioStoryToAudioPlayerItem(story) : null

export function getEditorsPickFromTopics(topics: AudioStory['topics']) {
  // With several editor's picks the first one counts.
  return topics?.find(topic => topic.isEditorsPick) ?? null
}

/** The context for all tracking events about an item. */
export const getAudioTrackingContext = ({ id, topicId }: AudioPlayerItem) => ({
  source: id,
  audio_story_id: id,
  additionalInfo: topicId,
})

export interface AudioListItem extends AudioPlayerItem {
  description: string
}

export function toAudioListItem(story: AudioStory): AudioListItem | null {
  const item = toPlayableItem(story)
  // A null item is passed on as null.
  return item && { ...item, description: getPlainCaption(story) ?? '' }
}

export const getPlainCaption = ({ caption }: AudioStory) =>
  caption?.type === 'RAW' ? caption.document : null
