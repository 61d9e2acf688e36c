import { figure, paragraph, title } from './document.mjs'
import { picture } from './media.mjs'
import { createPublisher, createUser } from './people.mjs'
import { newStory } from './stories.mjs'
import { createTopic } from './topics.mjs'

const reader = 'Siti Nurhalizah Kusumawardhaningrum Wiryodiningrat Padmanaba'
const house = 'Pusat Pemberitaan Masyarakat Pesisir dan Kepulauan Nusantara'
const subject = 'Pertanggungjawaban Penyelenggaraan Transportasi Antarwilayah'
const field = 'Kebudayaan, Kemasyarakatan & Keberlangsungan Lingkungan Kita'
const headline = 'Pertanggungjawaban Penyelenggaraan Transportasi Antarkota Dipertanyakan Warganya'

/**
 * Names as long as the forms allow, to check that pages have room for them.
 *
 * | address                          | what is long there                                  |
 * |----------------------------------|-----------------------------------------------------|
 * | /nama-panjang/penerbit-panjang   | the title, its publisher, channel and topic         |
 * | /nama-panjang/penulis-panjang    | the title and its author                            |
 * | /siti.kusumawardhaningrum        | a reader, who logs in as "panjang@lorvanta.example" |
 * | /kepulauannusantara              | a publisher                                         |
 * | /topic/topik-panjang             | a topic                                             |
 * | /channel/kanal-panjang           | a channel that no list offers                       |
 */
export function addLongNames(content) {
  const { clock, users, publishers, channels, unlistedChannels, topics, stories } = content
  const author = createUser(clock, {
    id: '5198',
    name: reader,
    username: 'siti.kusumawardhaningrum',
    aboutMe:
      'Menulis tentang nama, asal-usulnya, dan formulir yang terlalu pendek untuk memuatnya.',
    isVerified: true,
  })
  const description = 'Kabar dari pulau-pulau yang jarang disebut, ditulis oleh penghuninya.'
  const publisher = createPublisher(
    '798',
    [house, 'kepulauannusantara', description, 'PRIVATELY_HELD', true],
    users,
  )
  const topic = createTopic(clock, {
    id: '398',
    slug: 'topik-panjang',
    name: subject,
    description: 'Siapa yang berjanji, siapa yang menunggu, dan berapa lama.',
    scene: 'kereta',
    promotedOn: null,
  })
  const channel = {
    ...channels[0],
    id: '28',
    slug: 'kanal-panjang',
    name: field,
    // Without a logo, pages show the channel's name.
    config: { ...channels[0].config, logoMedia: null, darkLogoMedia: null },
  }
  unlistedChannels.push(channel)
  users.push(author)
  publishers.push(publisher)
  topics.push(topic)

  for (const [index, [slug, owner]] of [
    ['penerbit-panjang', publisher],
    ['penulis-panjang', null],
  ].entries()) {
    const leadMedia = picture(`kereta-${slug}`, { title: headline })
    stories.push(
      newStory(clock, {
        id: String(28_700_000_001 + index * 7_919),
        slug,
        title: headline,
        leadText:
          'Kereta terakhir berangkat lebih awal, dan tidak ada yang merasa perlu menjelaskannya.',
        leadMedia: [leadMedia],
        author,
        publisher: owner,
        channel,
        topics: [topic],
        // Old, so that they come last in the feeds that show all channels.
        publishedAt: clock.ago({ days: 800 + index }),
        locationName: 'Yogyakarta',
        readTimeInMinutes: 3,
        likeCount: 0,
        body: story => [
          title(story.title),
          figure(leadMedia, headline),
          ...Array.from({ length: 8 }, () =>
            paragraph(
              'Penumpang menunggu di peron sampai lampu dimatikan. Petugas berkata bahwa jadwal sudah diumumkan, tetapi papan pengumuman kosong sejak pagi.',
            ),
          ),
        ],
      }),
    )
  }
}
