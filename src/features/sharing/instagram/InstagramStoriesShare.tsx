/*
 * Connects `InstagramCapture` to a sheet and to the app's alerts. The capture is mounted only
 * while the sheet is visible, so hiding the sheet cancels a running share, and each opening starts
 * with new timers and no earlier outcome.
 */
import { device } from '@/platform/device'
import { useAlert } from '@/shell/alerts/first'
import { ModalSlider } from '@/uikit'
import { type CaptureProps, InstagramCapture, OpeningInstagram } from './InstagramCapture'

interface Props extends CaptureProps {
  isVisible: boolean
  /**
   * Swiping is disabled, so this is called by `onEnd`: after a share, after a failure, or if
   * Instagram isn't installed.
   */
  handleSwipeClosed: () => void
}

/** The classic sheet that shares a card to Instagram Stories. It calls `handleSwipeClosed` when the share has ended. */
export function InstagramStoriesShare({ isVisible, handleSwipeClosed, ...capture }: Props) {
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
          {...capture}
          onFailure={message => triggerAlert({ message, variant: 'danger', position: 'sticky' })}
          onEnd={handleSwipeClosed}
        />
      )}
      <OpeningInstagram />
    </ModalSlider>
  )
}
