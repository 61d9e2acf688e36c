/*
 * Serves audio, video and snaps from the in-memory `world`. Single lookups go through `find`,
 * which throws for an unknown id, while listings filter and then page. Most of it only reads, but
 * asking for a video also changes state: it renews the stored `url` and records the first request
 * for a slow video in `world.requestedVideos`.
 */
import { notFound } from '../apiError.mjs'
import { newestFirst, page } from '../paging.mjs'

const find = (list, id, what) => {
  const found = list.find(entry => entry.id === id)
  if (!found) throw notFound(what)
  return found
}

export const Query = {
  FindAudioStoryByID: (_source, { id }, { world }) => find(world.audioStories, id, 'audio story'),
  FindAllAudioStories: (_source, args, { world }) =>
    page(world.audioStories, args, { needsTime: true }),
  /**
   * A video that was just uploaded has no `url` in the first response, and has it in the second. Each request also
   * renews an expired `url`.
   */
  FindVideoByID(_source, { id }, { world }) {
    const video = find(world.videos, id, 'video')
    // Written to the stored video, so the renewal lasts beyond this request.
    video.url = video.url.replace('&expired', '')
    if (!video.isSlow || world.requestedVideos.has(id)) return video
    world.requestedVideos.add(id)
    // A copy, so the stored video keeps its `url` for the next request.
    return { ...video, url: '', status: 'TRANSCODING' }
  },
  FindVideoStoryByID: (_source, { id }, { world }) => find(world.videoStories, id, 'video story'),
  FindAllVideoStories(_source, args, { world }) {
    const { topicSlug, channelSlug, includePinned, sourceVideoStoryID } = args.filter ?? {}
    const videos = newestFirst(world.videoStories).filter(
      video =>
        !video.deletedAt &&
        video.id !== sourceVideoStoryID &&
        (!topicSlug || video.topics.some(({ slug }) => slug === topicSlug)) &&
        (!channelSlug || video.channel?.slug === channelSlug),
    )
    // Pinned videos are taken from the filtered list, so they obey the filters too. They are moved
    // to the front, not repeated.
    const first = includePinned ? videos.filter(({ isPinned }) => isPinned) : []
    return page([...first, ...videos.filter(video => !first.includes(video))], args)
  },
  FindAllVideoStoryTopics(_source, args, { world }) {
    const videos = world.videoStories.filter(
      ({ channel, deletedAt }) =>
        !deletedAt && (!args.filter?.channelSlug || channel?.slug === args.filter.channelSlug),
    )
    // The set drops repeated topic objects and keeps the order in which they first appear.
    return page([...new Set(videos.flatMap(({ topics }) => topics))], { size: 50 })
  },
  FindAllActiveSnaps: (_source, _args, { world }) => world.snaps,
  FindSnapByID: (_source, { id }, { world }) => find(world.snaps, id, 'snap'),
  FindAllSnapItemsBySnapID: (_source, { snapID }, { world }) =>
    find(world.snaps, snapID, 'snap').items,
}

export const VideoStory = {
  statistic: (story, _args, { world }) => world.statisticOf(story.id, 'VIDEO_STORY'),
}

const neighbour =
  step =>
  (audio, _args, { world }) => {
    // The audio itself is kept even when unpublished, so `indexOf` finds its place. At either end
    // the index falls outside the chain and the result is undefined.
    const chain = world.audioStories.filter(other => other === audio || other.publishedAudio)
    return chain[chain.indexOf(audio) + step]
  }

export const AudioStory = { prevAudioStory: neighbour(-1), nextAudioStory: neighbour(1) }
