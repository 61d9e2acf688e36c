import type { SheetHeight } from '@/platform/bottomSheet'

/** A choice of heights for `SheetOptions`. Not used by the app itself. */
export const HEIGHT_VARIANT = [
  '20%',
  '30%',
  '35%',
  '40%',
  '50%',
  '60%',
  '65%',
  '70%',
  '80%',
  '90%',
] as const

interface Dismissible {
  /** Called once, after the sheet has closed. It isn't called if another call of `present` has replaced the content. */
  onDismiss?: () => void
}

export type SheetOptions = Dismissible &
  (
    | { mode: 'fixed-height'; height: SheetHeight }
    | { mode: 'snap'; height: readonly SheetHeight[] }
    /** As high as its content, up to `maxHeight`. The default of `maxHeight` is 90 % of the window's height. */
    | { mode?: 'dynamic'; maxHeight?: number }
  )

export const DEFAULT_OPTIONS: SheetOptions = { mode: 'fixed-height', height: '50%' }

export function getBottomSheetConfiguration(options: SheetOptions, maxContentHeight: number) {
  switch (options.mode) {
    case 'fixed-height':
      return { snapPoints: [options.height], maxHeight: maxContentHeight }
    case 'snap':
      return { snapPoints: options.height, maxHeight: maxContentHeight }
    default:
      return { maxHeight: options.maxHeight || maxContentHeight }
  }
}
