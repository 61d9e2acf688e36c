import { slugOf } from './base62.mjs'
import { documentOf, paragraph, title } from './document.mjs'
import { picture } from './media.mjs'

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
      locationName: '',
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

/** Every ready reader has begun to write something; one text is waiting for its day. */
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
