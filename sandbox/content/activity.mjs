import { react } from '../graphql/fields/responses.mjs'
import { newComment } from './comments.mjs'
import { plain } from './document.mjs'

/**
 * Fills the profile of the account "rajin" with comments, reactions and likes on every kind of content. The content
 * is old, so that no feed shows it on its first pages.
 */
export function addActivity(world) {
  const { user } = world.accounts.find(({ email }) => email === 'rajin@lorvanta.example')
  const stories = world.stories.slice(120, 132).map(story => ['STORY', story])
  const others = [
    ['QUICK_STORY', world.quickStories.at(-1)],
    ['VIDEO_STORY', world.videoStories.findLast(({ deletedAt }) => !deletedAt)],
  ]
  const commented = [['AUDIO_STORY', world.audioStories.at(-1)], ...others, ...stories]
  const comments = commented.map(([storyType, object], index) => {
    const id = `${object.id}-rajin`
    const comment = newComment({
      id,
      author: user,
      object,
      storyType,
      createdAt: world.clock.ago({ minutes: index + 1 }),
      document: plain(`comment-${id}`, remarks[index % remarks.length]),
    })
    world.commentsOf(object.id).unshift(comment)
    return comment
  })

  const favourites = [['COMMENT', comments.at(-1)], ...others, ...stories]
  favourites.forEach(([objectType, object], index) => {
    const createdAt = world.clock.ago({ hours: index + 1 })
    const key = `${user.id} ${objectType} ${object.id}`
    react(world, user, { objectType, objectID: object.id }, 'LIKE').createdAt = createdAt
    const id = `suka-${key.replaceAll(' ', '-')}`
    world.likes.set(key, { __typename: 'Like', id, user, objectType, object, createdAt })
  })
}

const remarks = [
  'Saya simpan dulu untuk dibaca ulang akhir pekan.',
  'Angkanya cocok dengan yang saya temui di pasar kemarin.',
  'Terima kasih, penjelasannya runtut sekali.',
  'Ditunggu kelanjutannya.',
]
