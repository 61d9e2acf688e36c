import { useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { TNCProviderHelper } from '@/core/data/TNCProviderHelper'
import { discardTyped } from '@/features/comments/unsentComments'
import { ShareDataType, ShareModal } from '@/features/sharing/slider/ShareModal'
import { StoryVideoCommentModal } from './StoryVideoCommentModal'
import type { VerticalVideoItem } from './verticalVideoItem'

interface CommentTarget {
  id: string
  highlightedCommentId?: string
}

/**
 * The comment sheet. It is hidden while another screen or the terms are shown. It reappears when the reader returns to
 * this screen or postpones the terms.
 */
export function useCommentSheet(videoList: VerticalVideoItem[]) {
  const { key } = useRoute()
  const isFocused = useIsFocused()
  const [target, setTarget] = useState<CommentTarget>()
  const [isOpen, setOpen] = useState(false)
  const [isUnderTerms, setUnderTerms] = useState(false)

  useEffect(() => {
    // By route key, because the tab and a pushed page can be mounted at the same time.
    TNCProviderHelper.addListener(
      key,
      () => setUnderTerms(true),
      () => setUnderTerms(false),
    )
    return () => TNCProviderHelper.removeListener(key)
  }, [key])

  const item = videoList.find(({ id }) => id === target?.id)
  return {
    showComments(next: CommentTarget) {
      // Discards text that the reader typed into the closed sheet, but never sent. If the terms have covered the sheet,
      // the text is kept.
      if (!isUnderTerms || next.id !== target?.id) discardTyped(next.id)
      setTarget(next)
      setOpen(true)
      setUnderTerms(false)
    },
    commentSheet: item && (
      <StoryVideoCommentModal
        key={`${item.id} ${target?.highlightedCommentId}`}
        storyID={item.id}
        commentCount={item.statistic.commentCount}
        highlightedCommentId={target?.highlightedCommentId}
        isVisible={isOpen && isFocused && !isUnderTerms}
        onCloseModal={() => setOpen(false)}
        onModalHide={() => !isOpen && setTarget(undefined)}
      />
    ),
  }
}

export function useVideoShareSheet() {
  const [target, setTarget] = useState<{ id: string; context: Record<string, unknown> }>()
  const [isVisible, setVisible] = useState(false)
  return {
    showShare(next: typeof target) {
      setTarget(next)
      setVisible(true)
    },
    shareSheet: target && (
      <ShareModal
        data={{ type: ShareDataType.VIDEO_STORY, id: target.id }}
        trackingContext={target.context}
        options={{ isVisible, onCloseModal: () => setVisible(false) }}
      />
    ),
  }
}
