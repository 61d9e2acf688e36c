/*
 * Shapes stories, owners and comments into plain objects for display and fills gaps with fallback
 * values. Owner and base path come from cardRecords; card data adds the path and image methods of
 * the class, and a comment on a story in turn contains card data. The functions below the class
 * hold the shared comment work and call back into it. The methods read their records without
 * changing them and don't use this, so they also work as detached callbacks.
 */
import type { Comment, CommentNotification, CompactComment, SimpleDraft } from '@/core/data/types'
import {
  type CardStory,
  getOwner,
  getOwnerSlug,
  getStoryPath,
  getVideoStoryPath,
  type Owned,
} from './cardRecords'

/**
 * A bare file name, not a URL, which getImagePath returns when a story has no picture. Other
 * methods here use an empty string for a missing image, so callers have to expect both.
 */
const PLACEHOLDER = 'placeholder.jpg'

/** The `ref` in a story's path, by the list in which the story was opened. */
const referrals: Record<string, string | undefined> = {
  TRENDING: '?ref=trenstory',
  RELATED_STORY: '?ref=rel',
  RELATED_STORY_MEDIA: '?ref=relmedia',
}

/**
 * The least a path needs: an owner and a slug.
 */
type PathStory = Owned & { slug: string }

type PicturedStory = Pick<CardStory, 'leadMedia' | 'headline'>

/**
 * Besides the path fields only id and title are required, because screens select different fields.
 * The age restriction can sit on the record itself or in the attributes of a draft.
 */
type DatedStory = PathStory &
  Partial<PicturedStory> &
  Pick<CardStory, 'id' | 'title'> &
  Partial<Pick<CardStory, 'publishedAt' | 'leadText' | 'isAgeRestrictedContent'>> &
  Partial<Pick<SimpleDraft, 'attributes'>>

/**
 * A counter that is left out is shown as 0.
 */
interface Counts {
  like?: number
  comment?: number
}

/** Turns stories, authors and comments into the data of lists, cards and shared texts. */
// biome-ignore lint/complexity/noStaticOnlyClass: callers know this class by its name
export class StoryHelper {
  /** The id at the end of a slug. */
  static trimUniqSlugChars(slug: string) {
    // Without a hyphen lastIndexOf gives -1, so the slice starts at 0 and keeps the whole slug.
    // For example, big-news-x1 becomes x1, and x1 stays x1.
    return slug.slice(slug.lastIndexOf('-') + 1)
  }

  static getStoryPath(story: PathStory, source?: string | null, short?: boolean) {
    const slug = short ? StoryHelper.trimUniqSlugChars(story.slug) : story.slug
    // The bare name calls the imported function, not this method. A missing or unlisted source
    // adds nothing. With username reader1, slug big-news-x1, source TRENDING and short set, the
    // result is /reader1/x1?ref=trenstory.
    return getStoryPath({ ...story, slug }) + (referrals[source ?? ''] ?? '')
  }

  /**
   * The label of a story by a reader or a partner. The newsroom's own stories have none, and neither has a story whose
   * query doesn't select the publisher's `organisation`.
   */
  static getStoryAuthorLabel({ author, publisher }: Owned) {
    // Without a publisher, anything but an explicit true, including a missing author, gives UGC.
    if (!publisher) return author?.isInternal === true ? undefined : 'UGC'
    // The strict comparison matters: an organisation that is null passes this line, and its
    // publisher is labelled MEDIA PARTNER.
    if (publisher.organisation === undefined) return undefined
    const isOwn = publisher.organisation?.organisationType === 'INTERNAL_LORVANTA'
    return isOwn ? undefined : 'MEDIA PARTNER'
  }

  /**
   * The literal type tells the two shapes apart. In both of them id is the author's; the
   * publisher's own id is in publisherId.
   */
  static getHeaderData({ author, publisher }: Owned) {
    if (!publisher) {
      return {
        id: author?.id,
        type: 'user' as const,
        slug: author?.username ?? '',
        description: author?.aboutMe,
        name: author?.name,
        avatar: author?.profilePictureMedia?.externalURL,
        isVerified: author?.isVerified,
      }
    }
    return {
      id: author?.id,
      publisherId: publisher.id,
      type: 'publisher' as const,
      slug: publisher.slug,
      description: publisher.description,
      name: publisher.name,
      avatar: publisher.avatarMedia?.externalURL,
      isPremium: publisher.isPremium,
      isVerified: publisher.isVerified,
      organisation: publisher.organisation?.name,
    }
  }

  static getImagePath({ headline, leadMedia }: Partial<PicturedStory>, useHeadline = false) {
    // Once a headline is chosen, its cover decides: if that has no URL, the result is the
    // placeholder, not the lead picture. The replacement turns a/b.webp into a/b.jpg and leaves
    // URLs without .webp as they are.
    const media = useHeadline && headline ? headline.coverMedia : leadMedia?.[0]
    return media?.externalURL?.replace('.webp', '.jpg') ?? PLACEHOLDER
  }

  /**
   * A card for something that has just a title and a path. It lacks the slug and adultContent that
   * getNewsCardData supplies, and its date is the moment of the call.
   */
  static getSimpleNewsCardData(title: string, path: string) {
    return {
      author: { avatar: '', name: '', username: '', path: '' },
      meta: { likeCount: 0, commentCount: 0, liked: false },
      path,
      publishDate: new Date(),
      title: title.trim(),
      caption: '',
      image: '',
    }
  }

  static getNewsCardData(
    story: DatedStory,
    useHeadlineImage = false,
    counts: Counts = {},
    path?: string | null,
    source?: string | null,
    short?: boolean,
  ) {
    // A publisher wins over the author for name and picture, even where its own are empty. The
    // username differs: an empty publisher slug falls through to the author's username.
    const { name, picture } = getOwner(story)
    const username = getOwnerSlug(story)
    // A non-empty path is used as it is, so source and short count only without one. A story
    // without a publishing date gets the current time, and an empty slug is replaced by the id.
    return {
      author: { avatar: picture, name, username, path: username },
      meta: {
        likeCount: counts.like ?? 0,
        commentCount: counts.comment ?? 0,
        liked: false,
        adultContent: Boolean(
          story.isAgeRestrictedContent || story.attributes?.isAgeRestrictedContent,
        ),
      },
      path: path || StoryHelper.getStoryPath(story, source, short),
      publishDate: story.publishedAt ? new Date(story.publishedAt) : new Date(),
      title: (story.title ?? '').trim(),
      caption: (story.leadText ?? '').trim(),
      image: StoryHelper.getImagePath(story, useHeadlineImage),
      slug: story.slug || story.id,
    }
  }

  /** A comment with its replies, which have no replies themselves. */
  static getCommentItemData(comment: Comment, replies: Comment[] = []) {
    // The empty list gives replies the same shape as the comment above them.
    const repliesData = replies.map(reply => ({ ...composeComment(reply), replies: [] }))
    return { ...composeComment(comment), replies: repliesData }
  }

  /** A comment together with the story or video that it is about. */
  static getCommentNewsItemData({ author, object, document }: Comment | CommentNotification) {
    return {
      author: {
        id: author?.id,
        username: author?.username ?? '',
        name: author?.name ?? '',
        avatar: author?.profilePictureMedia?.externalURL ?? '',
      },
      story: describeCommented(object),
      content: document?.document,
    }
  }

  /**
   * Unlike composeComment, this keeps createdAt and deletedAt as received and carries neither
   * story nor replies. A missing deletedAt becomes an empty string.
   */
  static getCommentItemDataV2(comment: CompactComment) {
    return {
      id: comment.id,
      author: {
        ...describeCommenter(comment),
        path: comment.author?.username,
        avatar: comment.author?.profilePictureMedia?.externalURL ?? '',
        username: comment.author?.username,
      },
      likeCount: comment.stats?.likeCount ?? 0,
      deletedAt: comment.deletedAt ?? '',
      content: comment.document?.document,
      createdAt: comment.createdAt,
    }
  }
}

function composeComment(comment: Comment) {
  const { object, createdAt } = comment
  // Only a Story gets a card in news, made with zero counts and the lead picture; storyId is
  // filled for other objects too. The check on createdAt keeps a null from becoming a date in
  // 1970.
  return {
    news: object?.__typename === 'Story' ? StoryHelper.getNewsCardData(object) : undefined,
    id: comment.id,
    parentId: comment.parentID,
    storyId: object?.id,
    actor: {
      ...describeCommenter(comment),
      avatar: comment.author?.profilePictureMedia?.externalURL,
      username: comment.author?.username,
    },
    likeCount: comment.stats?.likeCount ?? 0,
    deleted: comment.deletedAt !== '',
    content: comment.document?.document,
    createdAt: createdAt ? new Date(createdAt) : undefined,
    highlighted: false,
  }
}

/**
 * The follow data are fixed values, not read from the author. As a const this can't be called
 * before the module has run to this point, unlike the function declarations around it.
 */
const describeCommenter = ({ author }: Pick<Comment, 'author'>) => ({
  id: author?.id,
  name: author?.name,
  cover: '',
  caption: author?.aboutMe ?? '',
  info: { followCount: 0, followerCount: 0, followed: false, verified: false },
})

function describeCommented(object: (Comment | CommentNotification)['object']) {
  // The choice rests on __typename, so a query that omits it ends in the default case.
  switch (object?.__typename) {
    case 'Story':
      return {
        path: StoryHelper.getStoryPath(object),
        title: object.title ?? '',
        image: StoryHelper.getImagePath(object),
      }
    // A video's path ends in its id, not a slug, and a missing poster gives an empty string, not
    // the placeholder.
    case 'VideoStory':
      return {
        path: getVideoStoryPath(object),
        title: object.title ?? '',
        image: object.video?.posterMedia?.externalURL ?? '',
      }
    // Catches audio stories, quick stories and comments without an object, and sends them to the
    // home path.
    default:
      return { path: '/', title: 'Story Title', image: '' }
  }
}
