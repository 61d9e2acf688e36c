import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** In points, or as a percentage of the window's height. */
export type SheetHeight = number | `${number}%`

export interface BottomSheetHandle {
  /** Moves the sheet to its first snap point, also if it is just closing. */
  open(): void
  close(): void
  collapse(): void
  expand(): void
}

export interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>
  /** The possible heights of the sheet. It opens at the first one. Without any it is as high as its content. */
  snapPoints?: readonly SheetHeight[]
  /** The maximum height of a sheet without snap points. */
  maxHeight: number
  /** Called after the closing animation. */
  onClosed: () => void
  style?: StyleProp<ViewStyle>
  backdropStyle?: StyleProp<ViewStyle>
  handleStyle?: StyleProp<ViewStyle>
  /** Scrolls if it is higher than the sheet. */
  children?: ReactNode
}

/**
 * Set a new object for every move, even if `snapIndex` stays the same. Otherwise a sheet that was dragged only a little
 * wouldn't slide back.
 */
export interface SheetPosition {
  /** The index of one of the `snapOffsets`. `Infinity` closes the sheet. */
  snapIndex: number
}

export interface SheetPanelProps
  extends Pick<BottomSheetProps, 'style' | 'backdropStyle' | 'handleStyle' | 'children'> {
  /** The height of the panel. 0 until it has been measured. */
  height: number
  /** The panel's vertical offset for each snap point. The last entry is the offset of the closed sheet. */
  snapOffsets: number[]
  position: SheetPosition
  /** The offset for `position`. At 0 the sheet has its full height, and only then dragging up scrolls the content. */
  target: number
  /** Fades out as the panel slides out. */
  backdrop: ReactNode
  onHeightChange: (height: number) => void
  /** The reader has released the panel, which now moves to the snap point with this index. */
  onRelease: (snapIndex: number) => void
  onArrived: (position: SheetPosition) => void
}
