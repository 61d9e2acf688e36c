import type { ReactNode, Ref } from 'react'
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native'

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

export interface SheetPanelProps {
  /** At its greatest height: only then a drag up is for the content. */
  isFull: boolean
  /** How far a finger has moved the panel. What scrolls the content isn't told. */
  onDrag: (distance: number) => void
  /** The finger has left, with its speed in points per millisecond. */
  onDrop: (distance: number, speed: number) => void
  onLayout: (event: LayoutChangeEvent) => void
  /** May hold animated values. */
  style: object
  handleStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}
