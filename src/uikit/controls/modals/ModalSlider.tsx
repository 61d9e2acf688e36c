import type { ReactNode } from 'react'
import { type Length, View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { ModalPresenter } from './ModalPresenter'

export interface ModalSliderProps {
  isVisible?: boolean
  onBackdropPress?: () => void
  /** Called for the back button. By default this is `onBackdropPress`. */
  onBack?: () => void
  onSwipeComplete?: () => void
  disableSwipe?: boolean
  /** Called when the sheet has finished closing. */
  onModalHide?: () => void
  avoidKeyboard?: boolean
  /** "auto" makes the sheet as tall as its content. */
  height?: Length
  sliderColor?: PaletteName
  hideHandler?: boolean
  children?: ReactNode
}

/**
 * A bottom sheet. The sheet doesn't close when it calls `onBackdropPress` or `onSwipeComplete`: the caller has to
 * change `isVisible`.
 */
export function ModalSlider(props: ModalSliderProps) {
  const { common } = useTheme()
  return (
    <ModalPresenter
      isVisible={Boolean(props.isVisible)}
      animationType="slide"
      position="bottom"
      onBackdropPress={props.onBackdropPress}
      onBack={props.onBack ?? props.onBackdropPress}
      onSwipeComplete={props.disableSwipe ? undefined : () => props.onSwipeComplete?.()}
      onHidden={props.onModalHide}
      avoidKeyboard={props.avoidKeyboard}
    >
      <View
        width="100%"
        maxHeight="100%"
        height={props.height === 'auto' ? undefined : (props.height ?? '50%')}
        backgroundColor={props.sliderColor ?? common.background.primary}
        borderTopLeftRadius={12}
        borderTopRightRadius={12}
        paddingX={12}
      >
        <View flexDirection="row" flexJustifyContent="center">
          {!props.hideHandler && (
            <View width={60} height={4} borderRadius={8} marginY={8} backgroundColor="gray40" />
          )}
        </View>
        {props.children}
      </View>
    </ModalPresenter>
  )
}
