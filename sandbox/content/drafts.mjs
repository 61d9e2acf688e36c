import { slugOf } from './base62.mjs'
import { documentOf, paragraph, title } from './document.mjs'
import { picture } from './media.mjs'
import { newStory } from './stories.mjs'

export const newDraft = (
  world,
  author,
  { id = String(31_000_000 + world.serial++ * 97), ...more } = {},
) => {
  const at = new Date().toISOString()
  const name = more.title ?? ''
  return {
    __typename: 'Draft',
    id,
    author,
    title: name,
    slug: slugOf(name || 'untitled', id),
    source: 'UGC',
    leadText: '',
    lastUpdatedBy: author.name,
    createdAt: at,
    updatedAt: at,
    document: documentOf(`draf-${id}`, [paragraph('')]),
    teaserDocument: null,
    publisher: null,
    channel: null,
    storyAddOns: [],
    editors: [],
    reporters: [],
    leadMedia: [],
    topics: [],
    productInfo: null,
    internalTags: [],
    isRevision: false,
    scheduledDraft: null,
    attributes: {
      __typename: 'DraftAttributes',
      isDisableComment: false,
      isDisableLike: false,
      isDisableShare: false,
      isSnackable: false,
      isPrivate: false,
      isAgeRestrictedContent: false,
      isShowOnApp: true,
      isShowOnWeb: true,
      isCleanView: false,
      metaDescription: '',
      metaKeyword: '',
      sponsor: null,
      locationName: '',
      locationLat: 0,
      locationLon: 0,
    },
    ...more,
  }
}

const rows = [
  ['Catatan dari Peron Dua', 'Kereta terlambat memberi saya waktu untuk menulis ini.', 'kereta'],
  [
    'Sambal yang Tidak Boleh Dibawa Pulang',
    'Begitu kata pemilik warung, lalu ia membungkuskannya juga.',
    'makanan',
  ],
  ['Hujan Pertama di Rumah Baru', 'Kami baru tahu atapnya punya tiga pendapat.', 'rumah'],
]

/** Creates the same three drafts for every account. The last draft is scheduled. */
export const createDrafts = (world, accounts) =>
  accounts.flatMap(({ user }) =>
    rows.map(([name, leadText, scene], index) => {
      const id = `${31_000_000 + Number(user.id) * 10 + index}`
      return newDraft(world, user, {
        id,
        title: name,
        leadText,
        leadMedia: [picture(`${scene}-draf-${index}`)],
        document: documentOf(`draf-${id}`, [title(name), paragraph(leadText)]),
        createdAt: world.clock.ago({ days: 3 + index }),
        updatedAt: world.clock.ago({ hours: 5 + index * 30 }),
        scheduledDraft:
          index === 2
            ? {
                __typename: 'ScheduledDraft',
                schedule: {
                  __typename: 'DraftSchedule',
                  id: `jadwal-${id}`,
                  scheduledFor: world.clock.ahead({ days: 2 }),
                },
              }
            : null,
      })
    }),
  )

export const newSubmission = (id, draft, more) => ({
  __typename: 'StoryPublicationSubmission',
  id,
  status: 'PENDING_REVIEW',
  verdict: null,
  rejectReasons: [],
  draftStoryID: draft.id,
  draft,
  story: null,
  remark: null,
  createdAt: new Date().toISOString(),
  createdBy: draft.author,
  ...more,
})

/** Creates an approved submission for each scheduled draft. */
export const approvalsOf = drafts =>
  drafts
    .filter(({ scheduledDraft }) => scheduledDraft)
    .map(draft =>
      newSubmission(`kiriman-${draft.id}`, draft, { status: 'APPROVED', verdict: 'APPROVED' }),
    )

const reasons = {
  1: 'Tulisan mengandung promosi atau iklan',
  2: 'Penulisan belum sesuai kaidah ejaan',
  3: 'Foto tidak mencantumkan sumber',
  4: 'Judul tidak sesuai dengan isi',
  40: 'Lainnya',
}

export const rejection = (ids, remark = 'Tambahkan alamat tiap tempat yang disebut.') => ({
  status: 'REJECTED',
  verdict: 'REJECTED_NOT_FOLLOWING_COMMUNITY_GUIDELINE',
  rejectReasons: ids.map(id => ({ id, description: reasons[id] })),
  remark,
})

const sharedFields = [
  ...['title', 'leadText', 'leadMedia', 'source', 'channel', 'publisher', 'topics', 'editors'],
  ...['reporters', 'storyAddOns', 'productInfo', 'internalTags'],
]
/** A draft has these fields in `attributes`, a story has them directly. */
const sharedAttributes = [
  ...['isDisableComment', 'isDisableLike', 'isDisableShare', 'isSnackable', 'isPrivate'],
  ...['isAgeRestrictedContent', 'isShowOnApp', 'isShowOnWeb', 'isCleanView', 'metaDescription'],
  ...['metaKeyword', 'sponsor', 'locationName', 'locationLat', 'locationLon'],
]
const pick = (record, names) => Object.fromEntries(names.map(name => [name, record[name]]))

/** Creates the draft that revises a published story. It has the story's id and slug. */
export const revisionOf = (world, story) =>
  newDraft(world, story.author, {
    ...pick(story, ['id', 'slug', ...sharedFields]),
    document: documentOf(`draf-${story.id}`, story.contentPublish.document),
    attributes: { __typename: 'DraftAttributes', ...pick(story, sharedAttributes) },
    isRevision: true,
  })

/** Publishes the draft as a new story, or updates the story that it revises. */
export function publishDraft(world, draft) {
  const { id, title, leadText } = draft
  const now = new Date().toISOString()
  const written = {
    ...pick(draft, sharedFields),
    ...pick(draft.attributes, sharedAttributes),
    customTitle: title,
    customDescription: leadText,
    channel: draft.channel ?? world.channels.at(-1),
    readTimeInMinutes: draft.attributes.readTimeInMinutes || 1,
    updatedAt: now,
  }
  let story = world.stories.find(entry => entry.id === id)
  if (!story) {
    story = newStory(world.clock, {
      id,
      slug: slugOf(title, id),
      author: draft.author,
      ...written,
      likeCount: 0,
      publishedAt: now,
    })
    world.publish(story)
  }
  Object.assign(story, written, { contentPublish: documentOf(id, draft.document.document) })
  world.drafts = world.drafts.filter(entry => entry !== draft)
  // After the publication an earlier rejection must not be shown any more.
  world.submissions = world.submissions.filter(entry => entry.draft !== draft)
  return story
}
