import { seeded } from '../pictures/random.mjs'
import { addressed, plain } from './document.mjs'

const remarks = [
  'Terima kasih sudah menulis ini dengan tenang. Jarang ada berita yang tidak bikin deg-degan.',
  'Di tempat saya kejadiannya mirip, tapi bantuan datang lebih cepat karena RT-nya cerewet.',
  'Ada yang tahu nomor poskonya? Mau kirim selimut.',
  'Saya baca sampai habis di angkot, sampai kelewatan dua halte.',
  'Setuju, asal pelaksanaannya diawasi. Kalau tidak, ya begitu lagi.',
  'Bagian terakhirnya bikin senyum.',
  'Mohon ditambah petanya, biar orang luar kota tidak bingung.',
  'Sudah saya coba, hasilnya lumayan. Garamnya jangan kebanyakan.',
  'Kok saya merasa ini ditulis untuk saya, ya?',
  'Datanya dari mana? Kalau ada tautannya, tolong dibagikan.',
  'Ibu saya langsung minta dibacakan ulang.',
  'Kurang setuju dengan paragraf ketiga, tapi penjelasannya masuk akal.',
  'Semoga besok cuacanya membaik. Salam dari Kupang.',
  'Komentar saya cuma satu: lanjutkan seri ini!',
  'Pernah lewat sana tahun lalu, jalannya memang seperti itu.',
  'Anak saya umur tujuh tahun bertanya hal yang sama tadi pagi.',
]
const replies = [
  'Betul, saya juga mengalami.',
  'Ada di halaman kecamatan, Kak. Bagian kanan atas.',
  'Hahaha, sama!',
  'Terima kasih infonya.',
  'Coba tanya petugasnya langsung, mereka ramah kok.',
  'Saya baru tahu. Makasih ya.',
]

/** The number of comments that a story has at the start. They are created when they are first requested. */
export const plannedComments = id => seeded(`${id} planned`).pick([0, 2, 3, 5, 6, 8, 9, 13, 18, 27])

/** A comment's id is that of its story and a number: "aud-1-8" belongs to "aud-1". */
export const storyIDOf = commentID => commentID.slice(0, commentID.lastIndexOf('-'))

/** The comments on a story, newest first. About a third are replies to an earlier one. */
export function createComments(clock, object, storyType, users, published) {
  const random = seeded(`${object.id} comments`)
  const count = plannedComments(object.id)
  const since = Date.parse(published)
  const comments = []
  for (let number = 0; number < count; number++) {
    const parents = comments.filter(({ parentID }) => !parentID)
    const parent = number > 1 && random.chance(0.35) ? random.pick(parents) : null
    const at = since + ((clock.now - since) * (number + 1)) / (count + 1)
    const id = `${object.id}-${number + 1}`
    const words = random.pick(parent ? replies : remarks)
    const isAddressed = parent && random.chance(0.5)
    comments.push(
      newComment({
        id,
        author: random.pick(users),
        object,
        storyType,
        parentID: parent?.id ?? null,
        createdAt: new Date(at).toISOString(),
        likeCount: random.whole(0, 60),
        mentionedUserIDs: isAddressed ? [parent.author.id] : [],
        document: isAddressed
          ? addressed(`comment-${id}`, parent.author, words)
          : plain(`comment-${id}`, words),
      }),
    )
  }
  return comments.reverse()
}

export const newComment = ({ createdAt, likeCount = 0, ...more }) => ({
  __typename: 'Comment',
  parentID: null,
  createdAt,
  updatedAt: createdAt,
  deletedAt: null,
  mentionedUserIDs: [],
  isPinned: false,
  highlightedChildComment: null,
  stats: { __typename: 'CommentStats', likeCount },
  ...more,
})
