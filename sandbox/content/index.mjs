import { attachAddOns, createPolls } from './addOns.mjs'
import { createAudioStories } from './audioStories.mjs'
import { createChannels } from './channels.mjs'
import { createClock } from './clock.mjs'
import { createCollections } from './collections.mjs'
import { createPeople } from './people.mjs'
import { createQuickStories } from './quickStories.mjs'
import { createSnaps } from './snaps.mjs'
import { createStories } from './stories.mjs'
import { createTopics } from './topics.mjs'
import { createVideoStories, createVideos } from './videos.mjs'

/** Everything that the content API can find, freshly made so that a world may change it. */
export function createContent() {
  const clock = createClock()
  const content = { clock, ...createPeople(clock) }
  content.channels = createChannels()
  content.topics = createTopics(clock)
  content.topicsBySlug = new Map(content.topics.map(topic => [topic.slug, topic]))
  content.stories = createStories(clock, content)
  content.polls = createPolls(clock)
  attachAddOns(content.stories, content.polls)
  content.collections = createCollections(clock, content.stories, content.topicsBySlug)
  content.videos = createVideos()
  content.videoStories = createVideoStories(clock, content)
  content.audioStories = createAudioStories(clock, content)
  content.quickStories = createQuickStories(clock, content)
  content.snaps = createSnaps(content)
  return content
}
