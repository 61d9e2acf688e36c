import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** Points, or a share of the window's height. */
export type SheetHeight = number | `${number}%`

export interface BottomSheetHandle {
  /** Slides in again a sheet that is on its way out. */
  open(): void
  close(): void
  collapse(): void
  expand(): void
}

export interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>
  /** Where the sheet may rest, the first at opening. Without any it is as high as its content. */
  snapPoints?: readonly SheetHeight[]
  /** The most that a sheet without snap points takes. */
  maxHeight: number
  /** The sheet has left the screen, whoever closed it. */
  onClosed: () => void
  style?: StyleProp<ViewStyle>
  backdropStyle?: StyleProp<ViewStyle>
  handleStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}
