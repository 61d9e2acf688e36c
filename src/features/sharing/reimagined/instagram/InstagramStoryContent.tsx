import { useAlert } from '@/shell/alerts/second'
import { InstagramCapture, OpeningInstagram } from '../../instagram/InstagramCapture'
import { getStickerText, InstagramCard, type InstagramContent } from '../../instagram/InstagramCard'

interface Props extends InstagramContent {
  shareUrl: string
  handleSwipeClosed: () => void
}

/** Shares a piece of content to Instagram Stories, from the default interface's bottom sheet. */
export function InstagramStoryContent({ shareUrl, handleSwipeClosed, ...content }: Props) {
  const { triggerAlert } = useAlert()
  return (
    <>
      <InstagramCapture
        // Resets `InstagramCapture`. Without it a share that starts while the sheet is still closing would do nothing.
        key={shareUrl}
        shareUrl={shareUrl}
        linkText={getStickerText(content.type)}
        loadComponent={onLoadEnd => <InstagramCard {...content} onLoadEnd={onLoadEnd} />}
        onFailure={message => triggerAlert({ message, variant: 'danger', position: 'sticky' })}
        onEnd={handleSwipeClosed}
      />
      <OpeningInstagram />
    </>
  )
}
