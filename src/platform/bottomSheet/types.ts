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
  /** Scrolls when it is higher than the sheet. */
  children?: ReactNode
}

/** A new object for every move, so that a sheet dragged aside also returns to where it was. */
export interface SheetPlace {
  /** Which of the rests; any beyond the last means gone. */
  rest: number
}

export interface SheetPanelProps
  extends Pick<BottomSheetProps, 'style' | 'backdropStyle' | 'handleStyle' | 'children'> {
  /** 0 until it is measured. */
  height: number
  /** How far the panel is pushed down at each of its rests, and last when it is gone. */
  rests: number[]
  place: SheetPlace
  /** Where that place is. At 0 the sheet is full, and only then a drag up is for the content. */
  target: number
  /** Fades as the panel leaves. */
  backdrop: ReactNode
  onHeight: (height: number) => void
  /** The finger has left it on its way to this rest. */
  onDrop: (rest: number) => void
  onArrived: (place: SheetPlace) => void
}
