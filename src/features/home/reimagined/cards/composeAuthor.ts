import type { SimplePublisher, SimpleUser } from '@/core/data/types'

/** A record with an author and perhaps a publisher. */
export interface Authored {
  author: SimpleUser | null
  publisher: SimplePublisher | null
}

/** The author in the header of a card: the publisher, or the writer if there is none. */
export function composeAuthor({ author, publisher }: Authored) {
  if (publisher) {
    return {
      imageUrl: publisher.avatarMedia?.externalURL ?? '',
      name: publisher.name ?? '',
      isVerified: Boolean(publisher.isVerified),
      to: `/${publisher.slug}`,
    }
  }
  return {
    imageUrl: author?.profilePictureMedia?.externalURL ?? '',
    name: author?.name ?? '',
    isVerified: Boolean(author?.isVerified),
    to: `/${author?.username}`,
    description: author?.aboutMe || undefined,
  }
}

/** Whether the content is by a reader, not by the newsroom or a partner. */
export function isCommunityContent({ author, publisher }: Authored) {
  return !publisher && !author?.isInternal
}

export function composeAuthorBadge(content: Authored) {
  const organisation = content.publisher?.organisation
  if (organisation && organisation.organisationType !== 'INTERNAL_LORVANTA') return 'media-partner'
  return isCommunityContent(content) ? 'ugc' : undefined
}
