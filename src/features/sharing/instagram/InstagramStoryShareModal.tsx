import { getStickerText, InstagramCard, type InstagramContent } from './InstagramCard'
import { InstagramStoriesShare } from './InstagramStoriesShare'

interface Props extends InstagramContent {
  isVisible: boolean
  shareUrl: string
  handleSwipeClosed: () => void
}

/** Shares a piece of content to Instagram Stories, from pages with the classic components (`uikit`). */
export const InstagramStoryShareModal = ({
  isVisible,
  shareUrl,
  handleSwipeClosed,
  ...content
}: Props) => (
  <InstagramStoriesShare
    isVisible={isVisible}
    shareUrl={shareUrl}
    linkText={getStickerText(content.type)}
    loadComponent={onLoadEnd => <InstagramCard {...content} onLoadEnd={onLoadEnd} />}
    handleSwipeClosed={handleSwipeClosed}
  />
)
