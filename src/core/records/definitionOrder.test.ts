/*
 * Pins the text of the GraphQL documents, so that a harmless-looking edit of a fragment can't
 * change it unnoticed. A table pairs documents with the names of their definitions, and the first
 * test compares the two in order. The second test checks fields that are deliberately selected
 * twice. The strings at the top hold lists that several rows share, so a change in a widely used
 * fragment can touch both these strings and separate rows.
 */
import { type DocumentNode, Kind, print } from 'graphql'
import { audioStoryCursorFragment, audioStoryFragment, miniAudioStoryFragment } from './audioStory'
import { channelFragment } from './channel'
import {
  collectionCursorFragment,
  collectionFragment,
  collectionMiniFragment,
  collectionSimpleFragment,
  collectionTopicCursorFragment,
} from './collection'
import { commentNotificationFragment } from './commentNotification'
import { contentFeedCursorFragment, contentFeedItemFragment } from './contentFeed'
import FindAudioStoryByIDQuery from './FindAudioStoryByIDQuery'
import FindCampaignByIDQuery from './FindCampaignByIDQuery'
import FindCurrentUserQuery from './FindCurrentUserQuery'
import FindProfileBySlugQuery from './FindProfileBySlugQuery'
import FindStoryBySlugQuery from './FindStoryBySlugQuery'
import FindTopicBySlugQuery from './FindTopicBySlugQuery'
import { formCursorFragment, formFragment, formPageFragment, formQuestionFragment } from './form'
import { menuItemFragment } from './menuItem'
import { quickStoryFragment } from './quickStory'
import { recipeFragment } from './recipe'
import {
  headlineCursorFragment,
  headlineFragment,
  likeCursorFragment,
  likeFragment,
  publisherCursorFragment,
  sponsorFragment,
  storyCursorFragment,
  storyFragment,
  storyMicroCursorFragment,
  storyMicroFragment,
  storyMiniFragment,
  storySimpleFragment,
} from './story'
import {
  galleryFragment,
  galleryMediaFragment,
  pollingFragment,
  questionFragment,
  storyAddOnFragment,
  userVoteFragment,
} from './storyAddOn'
import { summaryFragment } from './summary'
import { simpleTopicFragment, topicCursorFragment, topicFragment } from './topic'
import {
  currentUserFragment,
  publisherFragment,
  publisherUserFragment,
  simpleOrganisationFragment,
  simplePublisherFragment,
  simpleUserFragment,
  userCursorFragment,
  userFragment,
} from './user'
import {
  videoFragment,
  videoStoryCursorFragment,
  videoStoryFragment,
  videoWidgetFragment,
} from './video'
import { socialMediaWidgetFragment } from './widget'

// The server identifies a persisted query by the hash of its printed text, so the order of the definitions and each
// repeated field matter.
const storyMicro =
  'StoryMicro Media MicroUser MicroPublisher StoryAddOn Form FormPage FormQuestion QuestionAddOns SimpleUser StoryForm FormResponseConfirmationMail Recipe Polling Question Choice Gallery GalleryMedia LorvantaDerma'
/**
 * Here SimpleUser comes right after Media, so it is absent from the part that Form brings. In
 * storyMicro it first appears there, after QuestionAddOns. Document stands last because Summary
 * brings it.
 */
const storyMini =
  'StoryMini Media SimpleUser MicroUser SimplePublisher MicroPublisher Organisation EditorialComposition StoryAddOn Form FormPage FormQuestion QuestionAddOns StoryForm FormResponseConfirmationMail Recipe Polling Question Choice Gallery GalleryMedia LorvantaDerma Channel CollectionMini Summary Document'
/**
 * Sponsor brings Media ahead of StorySimple. In the row for storySimpleFragment alone, Media
 * follows StoryStatistic instead, which is why that list can't be reused here.
 */
const story =
  'Story Sponsor Media StorySimple StoryStatistic SimpleUser MicroUser SimplePublisher MicroPublisher Organisation EditorialComposition StoryAddOn Form FormPage FormQuestion QuestionAddOns StoryForm FormResponseConfirmationMail Recipe Polling Question Choice Gallery GalleryMedia LorvantaDerma Channel Product SimpleTopic CollectionMini Summary Document Headline'
/**
 * CommentNotification adds just MiniAudioStory at the end, because its other definitions have
 * already appeared.
 */
const like =
  'Like User Media StorySimple StoryStatistic SimpleUser MicroUser SimplePublisher MicroPublisher Organisation EditorialComposition StoryAddOn Form FormPage FormQuestion QuestionAddOns StoryForm FormResponseConfirmationMail Recipe Polling Question Choice Gallery GalleryMedia LorvantaDerma Channel Product SimpleTopic CollectionMini Summary Document CommentNotification MiniAudioStory'
/**
 * Media follows MicroUser because SimpleUser brings it, although formFragment interpolates Media
 * itself only after StoryForm.
 */
const form =
  'Form FormPage FormQuestion QuestionAddOns SimpleUser MicroUser Media StoryForm FormResponseConfirmationMail'
/**
 * Topic brings AudioStory and, with it, MicroUser and MicroPublisher. SimpleUser and
 * SimplePublisher therefore appear later without them.
 */
const videoStory =
  'VideoStory Video Media Topic AudioStory Document Audio MicroUser MicroPublisher Channel SimpleUser SimplePublisher Organisation EditorialComposition StoryStatistic'
/**
 * The list of videoStory can't be inserted whole, since storyMini already names Media, Document,
 * Channel and others. What remains of a video is VideoStory to StoryStatistic; a quick story then
 * adds itself, QuickStoryMedia and EmbedURL.
 */
const contentFeedItem = `ContentFeedItem ${storyMini} VideoStory Video Topic AudioStory Audio StoryStatistic QuickStory QuickStoryMedia EmbedURL`

/**
 * To work out a row, write the document's own name, then go through its interpolations in order,
 * each with its own interpolations directly behind it, and skip names that are already there. For
 * collectionFragment, CollectionSimple gives Media, PremiumInfo, Summary and Document; SimpleTopic
 * then adds only itself, as its Media is listed. The names are separated by single spaces, because
 * the test compares the whole string.
 */
const documents: [document: DocumentNode, definitions: string][] = [
  [simpleOrganisationFragment, 'Organisation EditorialComposition'],
  [
    simplePublisherFragment,
    'SimplePublisher MicroPublisher Media Organisation EditorialComposition',
  ],
  [
    publisherFragment,
    'Publisher SimplePublisher MicroPublisher Media Organisation EditorialComposition',
  ],
  [simpleUserFragment, 'SimpleUser MicroUser Media'],
  [userFragment, 'User Media'],
  [currentUserFragment, 'CurrentUser User Media'],
  [userCursorFragment, 'UserCursor SimpleUser MicroUser Media CursorInfo'],
  [
    publisherUserFragment,
    'PublisherUser SimplePublisher MicroPublisher Media Organisation EditorialComposition SimpleUser MicroUser',
  ],
  [channelFragment, 'Channel Media'],
  [menuItemFragment, 'MenuItem Channel Media'],
  [sponsorFragment, 'Sponsor Media'],
  [headlineFragment, 'Headline Media'],
  [storyMicroFragment, storyMicro],
  [storyMicroCursorFragment, `StoryMicroCursor ${storyMicro} CursorInfo`],
  [storyMiniFragment, storyMini],
  [storyCursorFragment, `StoryCursor ${storyMini} CursorInfo`],
  [
    storySimpleFragment,
    'StorySimple StoryStatistic Media SimpleUser MicroUser SimplePublisher MicroPublisher Organisation EditorialComposition StoryAddOn Form FormPage FormQuestion QuestionAddOns StoryForm FormResponseConfirmationMail Recipe Polling Question Choice Gallery GalleryMedia LorvantaDerma Channel Product SimpleTopic CollectionMini Summary Document',
  ],
  [storyFragment, story],
  [headlineCursorFragment, `HeadlineCursor ${story} CursorInfo`],
  [likeFragment, like],
  [likeCursorFragment, `LikeCursor ${like} CursorInfo`],
  [
    publisherCursorFragment,
    'PublisherCursor Publisher SimplePublisher MicroPublisher Media Organisation EditorialComposition CursorInfo',
  ],
  [
    storyAddOnFragment,
    'StoryAddOn Form FormPage FormQuestion QuestionAddOns SimpleUser MicroUser Media StoryForm FormResponseConfirmationMail Recipe Polling Question Choice Gallery GalleryMedia LorvantaDerma',
  ],
  [questionFragment, 'Question Choice'],
  [pollingFragment, 'Polling Question Choice'],
  [userVoteFragment, 'UserVote Vote'],
  [galleryMediaFragment, 'GalleryMedia Media'],
  [galleryFragment, 'Gallery GalleryMedia Media'],
  [simpleTopicFragment, 'SimpleTopic Media'],
  [topicFragment, 'Topic Media AudioStory Document Audio MicroUser MicroPublisher'],
  [
    topicCursorFragment,
    'TopicCursor Topic Media AudioStory Document Audio MicroUser MicroPublisher CursorInfo',
  ],
  [miniAudioStoryFragment, 'MiniAudioStory Media MicroUser MicroPublisher'],
  [audioStoryFragment, 'AudioStory Document Audio Media MicroUser MicroPublisher'],
  [
    audioStoryCursorFragment,
    'AudioStoryCursor AudioStory Document Audio Media MicroUser MicroPublisher CursorInfo',
  ],
  [recipeFragment, 'Recipe Media SimpleUser MicroUser'],
  [formQuestionFragment, 'FormQuestion QuestionAddOns'],
  [formPageFragment, 'FormPage FormQuestion QuestionAddOns'],
  [formFragment, form],
  [formCursorFragment, `FormCursor ${form} CursorInfo`],
  [
    commentNotificationFragment,
    'CommentNotification SimpleUser MicroUser Media SimplePublisher MicroPublisher Organisation EditorialComposition Document MiniAudioStory',
  ],
  [collectionMiniFragment, 'CollectionMini Media'],
  [collectionSimpleFragment, 'CollectionSimple Media PremiumInfo Summary Document'],
  [
    collectionFragment,
    'Collection CollectionSimple Media PremiumInfo Summary Document SimpleTopic',
  ],
  [
    collectionCursorFragment,
    'CollectionCursor CollectionSimple Media PremiumInfo Summary Document CursorInfo',
  ],
  [
    collectionTopicCursorFragment,
    'CollectionTopicCursor Topic Media AudioStory Document Audio MicroUser MicroPublisher CollectionSimple PremiumInfo Summary CursorInfo',
  ],
  [summaryFragment, 'Summary Document'],
  [contentFeedItemFragment, contentFeedItem],
  [contentFeedCursorFragment, `ContentFeedCursor ${contentFeedItem} CursorInfo`],
  [
    quickStoryFragment,
    'QuickStory Channel Media Topic AudioStory Document Audio MicroUser MicroPublisher QuickStoryMedia Video Gallery GalleryMedia EmbedURL SimpleUser SimplePublisher Organisation EditorialComposition StoryStatistic CollectionMini',
  ],
  [videoFragment, 'Video Media'],
  [videoWidgetFragment, 'VideoWidget Widget Media Video'],
  [videoStoryFragment, videoStory],
  [videoStoryCursorFragment, `VideoStoryCursor ${videoStory} CursorInfo`],
  [socialMediaWidgetFragment, 'SocialMediaWidget SocialMediaPost'],
  [FindCurrentUserQuery.query, 'findCurrentUser CurrentUser User Media'],
  [
    FindProfileBySlugQuery.query,
    'findProfileBySlug User Media Publisher SimplePublisher MicroPublisher Organisation EditorialComposition',
  ],
  [FindStoryBySlugQuery.query, `findStoryBySlug ${story}`],
  [
    FindStoryBySlugQuery.simpleQuery,
    'findStorySimpleBySlug StorySimple StoryStatistic Media SimpleUser MicroUser SimplePublisher MicroPublisher Organisation EditorialComposition StoryAddOn Form FormPage FormQuestion QuestionAddOns StoryForm FormResponseConfirmationMail Recipe Polling Question Choice Gallery GalleryMedia LorvantaDerma Channel Product SimpleTopic CollectionMini Summary Document',
  ],
  [
    FindAudioStoryByIDQuery.query,
    'FindAudioStoryByID AudioStory Document Audio Media MicroUser MicroPublisher',
  ],
  [FindCampaignByIDQuery.query, `FindCampaignByID ${story}`],
  [
    FindTopicBySlugQuery.query,
    'findTopicBySlug Topic Media AudioStory Document Audio MicroUser MicroPublisher PremiumTopicAttributes StoryMini SimpleUser SimplePublisher Organisation EditorialComposition StoryAddOn Form FormPage FormQuestion QuestionAddOns StoryForm FormResponseConfirmationMail Recipe Polling Question Choice Gallery GalleryMedia LorvantaDerma Channel CollectionMini Summary SocialMediaWidget SocialMediaPost MiniSummary',
  ],
]

/**
 * The kind check narrows the type, as other definitions of a GraphQL document needn't have a name.
 * An unnamed operation gives undefined, which join turns into an empty string, so the comparison
 * fails on the extra space.
 */
const nameOf = (node: DocumentNode['definitions'][number]) =>
  node.kind === Kind.OPERATION_DEFINITION || node.kind === Kind.FRAGMENT_DEFINITION
    ? node.name?.value
    : undefined

// The name is put first in each row because %s prints the first argument; the test itself ignores
// it.
test.each(
  documents.map(
    ([document, definitions]) => [nameOf(document.definitions[0]), document, definitions] as const,
  ),
)('%s has its definitions in the order that the hash needs', (_name, document, definitions) => {
  // One exact string covers order, missing names, additional names and duplicates together. For
  // channelFragment it is Channel Media.
  expect(document.definitions.map(nameOf).join(' ')).toBe(definitions)
})

// GraphQL merges a repeated field in the response, so deleting the second one would change no data
// and go unnoticed without this test.
test.each([
  ['organisationType', simpleOrganisationFragment],
  ['createdAt', videoStoryFragment],
])('%s is repeated where the hash needs it', (field, document) => {
  // Only the first definition is printed, because others may select the same field: the video
  // document also contains AudioStory, which has a createdAt of its own.
  const own = print(document.definitions[0])
  // The printer puts each field on its own line and keeps repetitions. Comparing whole trimmed
  // lines leaves out fields whose names merely contain this one.
  expect(own.split('\n').filter(line => line.trim() === field)).toHaveLength(2)
})
