import { newestFirst, timeOf } from '../graphql/paging.mjs'
import { picture } from './media.mjs'

const itemTypes = {
  Story: 'STORY',
  QuickStory: 'QUICK_STORY',
  VideoStory: 'VIDEO_STORY',
  AudioStory: 'AUDIO_STORY',
  Topic: 'TOPIC',
  Collection: 'COLLECTION',
}

const assorted = [
  'ada-polling',
  'galeri-enam',
  'galeri-tiga',
  'sampul-video-sendiri',
  'khusus-dewasa',
  'gambar-mengganggu',
]

export function createSnaps({
  stories: allStories,
  quickStories,
  videoStories,
  audioStories,
  collections,
  channels,
  topics,
}) {
  const stories = allStories.filter(({ isHidden }) => !isHidden)
  const running = collections.find(({ slug }) => slug === 'letusan-gunung-sanggara')
  const food = channels.find(({ slug }) => slug === 'food-travel')
  const topic = topics.find(({ slug }) => slug === 'transportasi-umum')
  const inChannel = slug => entry => entry.channel?.slug === slug
  const rows = [
    [
      'Sanggara',
      'COLLECTION',
      ['CollectionSnapAttribute', running],
      [
        ...quickStories.filter(entry => entry.collection === running),
        ...stories.filter(entry => entry.collection === running).slice(0, 3),
        videoStories[0],
      ],
    ],
    [
      'Rasa & Jalan',
      'CHANNEL',
      ['ChannelSnapAttribute', food],
      [
        ...videoStories.filter(inChannel('food-travel')),
        ...stories.filter(inChannel('food-travel')).slice(0, 4),
      ],
    ],
    [
      'Naik Kereta',
      'TOPIC',
      ['TopicSnapAttribute', topic],
      [...stories.filter(entry => entry.topics.includes(topic)).slice(0, 5), topic],
    ],
    [
      'Kilas Hari Ini',
      'RECAP',
      null,
      [...quickStories.filter(entry => !entry.collection), collections[1]],
    ],
    [
      'Dengar Dulu',
      'CUSTOM',
      null,
      [
        ...audioStories.slice(0, 3),
        ...stories.slice(6, 8),
        allStories.find(({ slug }) => slug === 'galeri-mengganggu'),
      ],
    ],
    [
      'Bola',
      'CHANNEL',
      ['ChannelSnapAttribute', channels[3]],
      [...stories.filter(inChannel('bolanesia')).slice(0, 5), videoStories[3]],
    ],
    [
      'Serba-serbi',
      'CUSTOM',
      null,
      assorted.map(slug => allStories.find(story => story.slug === slug)),
    ],
    ['Sudah Lewat', 'CUSTOM', null, []],
  ]
  return rows.map(([title, type, attribute, entries], index) => {
    const items = newestFirst(entries.filter(Boolean))
      .reverse()
      .map(item => ({
        __typename: 'SnapItem',
        createdAt: timeOf(item),
        itemID: item.id,
        itemType: itemTypes[item.__typename],
        item,
      }))
    return {
      __typename: 'Snap',
      id: `snap-${index + 1}`,
      type,
      title,
      coverMedia: picture(
        `${['gunungapi', 'makanan', 'kereta', 'kota', 'taman', 'stadion', 'pasar', 'laut'][index]}-snap-${index + 1}`,
      ),
      edgeItems: { __typename: 'SnapEdgeItems', oldestItem: items[0], newestItem: items.at(-1) },
      attribute: attribute && { __typename: attribute[0], object: attribute[1] },
      items,
    }
  })
}
