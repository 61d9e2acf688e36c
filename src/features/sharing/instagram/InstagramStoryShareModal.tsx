import { device } from '@/platform/device'
import { useAlert } from '@/shell/alerts/first'
import { ModalSlider } from '@/uikit'
import { InstagramCapture, OpeningInstagram } from './InstagramCapture'
import { InstagramCard, type InstagramContent } from './InstagramCard'

interface Props extends InstagramContent {
  isVisible: boolean
  shareUrl: string
  handleSwipeClosed: () => void
}

/** Shares a piece of content to Instagram Stories from pages of the first kit generation. */
export function InstagramStoryShareModal(props: Props) {
  const { isVisible, shareUrl, handleSwipeClosed, ...content } = props
  const { triggerAlert } = useAlert()
  return (
    <ModalSlider
      isVisible={isVisible}
      height={device.systemName === 'android' ? '50%' : '30%'}
      disableSwipe
      hideHandler
    >
      {isVisible && (
        <InstagramCapture
          shareUrl={shareUrl}
          loadComponent={onLoadEnd => <InstagramCard {...content} onLoadEnd={onLoadEnd} />}
          onFailure={message => triggerAlert({ message, variant: 'danger', position: 'sticky' })}
          onEnd={handleSwipeClosed}
        />
      )}
      <OpeningInstagram />
    </ModalSlider>
  )
}
