import type { SimplePublisher, SimpleUser } from '@/core/data/types'

/** Who stands behind a content record: a publisher, or the writer alone. */
export interface Authored {
  author: SimpleUser | null
  publisher: SimplePublisher | null
}

/** The header of a card. */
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

/** Written by a reader, not by the newsroom or a partner. */
export function isCommunityContent({ author, publisher }: Authored) {
  return !publisher && !author?.isInternal
}

export function composeAuthorBadge(content: Authored) {
  const organisation = content.publisher?.organisation
  if (organisation && organisation.organisationType !== 'INTERNAL_LORVANTA') return 'media-partner'
  return isCommunityContent(content) ? 'ugc' : undefined
}
