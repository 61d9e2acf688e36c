import { useEffect, useEffectEvent, useState } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindStorySimpleBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { InstagramStoryShareModal } from '@/features/sharing/instagram/InstagramStoryShareModal'
import { deltaDate } from '@/uikit'
import { PopupShareContentModal } from './PopupShareContentModal'
import { getIsStorySharedFlag, storeUserShareFlag } from './userShareFlagStore'

const SHARE_WINDOW_SECONDS = 21_600

/** A story with a publication date in the future counts as new, too. */
export const isWithinShareTime = (publishedAt: string) =>
  deltaDate(new Date(), publishedAt, { unit: 'seconds' }) <= SHARE_WINDOW_SECONDS

/** Invites the writer of a new story, once, to share it. */
export function UserShareContentHandler({ slug }: { slug: string }) {
  const story = useFindStorySimpleBySlugQuery({ variables: { slug } }).data?.FindStoryBySlug
  const userID = useFindCurrentUserQuery().data?.FindCurrentUser?.id
  const [isOpen, setIsOpen] = useState(false)
  const [instagramLink, setInstagramLink] = useState('')

  const storyID = userID && story?.author?.id === userID ? story.id : undefined
  const invite = useEffectEvent(() => {
    if (!userID || !storyID || !story?.publishedAt) return setIsOpen(false)
    if (!isWithinShareTime(story.publishedAt) || getIsStorySharedFlag(userID, storyID)) return
    // Stored now, so that the invitation isn't shown again even if the writer closes it.
    storeUserShareFlag(userID, storyID)
    setIsOpen(true)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for every user and story
  useEffect(() => invite(), [userID, storyID])

  if (!story || !storyID) return null
  return (
    <>
      {isOpen && (
        <PopupShareContentModal
          story={story}
          onClose={() => setIsOpen(false)}
          triggerOpenInstagramShare={setInstagramLink}
        />
      )}
      <InstagramStoryShareModal
        type="STORY"
        slug={slug}
        shareUrl={instagramLink}
        isVisible={Boolean(instagramLink)}
        handleSwipeClosed={() => setInstagramLink('')}
      />
    </>
  )
}
