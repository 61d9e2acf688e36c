import { createAccounts } from './accounts.mjs'
import { attachAddOns, createPolls } from './addOns.mjs'
import { addArchive } from './archive.mjs'
import { createAudioStories } from './audioStories.mjs'
import { createCampaigns } from './campaigns.mjs'
import { createChannels } from './channels.mjs'
import { createClock } from './clock.mjs'
import { createCollections } from './collections.mjs'
import { createForms } from './forms.mjs'
import { addLongNames } from './longNames.mjs'
import { createBannedUser, createPeople } from './people.mjs'
import { addPremiumShelves } from './premiumShelves.mjs'
import { createAdUnits, createCTACards, createPromotedLinks, createWidgets } from './promotions.mjs'
import { createQuickStories } from './quickStories.mjs'
import { createSnaps } from './snaps.mjs'
import { addSpecialStories } from './specialStories.mjs'
import { createDigests, createStories } from './stories.mjs'
import { createTerms } from './terms.mjs'
import { createTopics, fillPremiumTopics } from './topics.mjs'
import { createVideoStories, createVideos } from './videos.mjs'
import { addWriters } from './writers.mjs'

/** All records of the content API. Each call returns new ones, so that no test sees the changes of another one. */
export function createContent() {
  const clock = createClock()
  const content = { clock, ...createPeople(clock) }
  content.writers = [...content.users]
  content.channels = createChannels()
  content.unlistedChannels = []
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
  content.digests = createDigests(clock, content.stories)
  content.forms = createForms(clock, content.writers)
  content.campaigns = createCampaigns(clock, content)
  content.ctaCards = createCTACards()
  content.promotedLinks = createPromotedLinks()
  content.adUnits = createAdUnits(clock)
  content.terms = createTerms(clock)
  addSpecialStories(content)
  addLongNames(content)
  content.snaps = createSnaps(content)
  content.widgets = createWidgets(clock, content)
  fillPremiumTopics(content)
  addArchive(content)
  addPremiumShelves(content)
  content.writers.push(createBannedUser(clock))
  content.accounts = createAccounts(clock, content.users)
  addWriters(content)
  return content
}
