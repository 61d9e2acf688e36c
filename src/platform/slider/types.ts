export interface SliderProps {
  value: number
  /** The range starts at 0 and has whole values. */
  maximum: number
  disabled?: boolean
  /** Of the thumb and of the track before it. */
  color: string
  /** Of the track behind the thumb. */
  restColor: string
  /** Keeps the track away from what stands beside it. Without it the track fills its box. */
  hasSideSpace?: boolean
  /** A finger has come down; the value is the one before it moves anything. */
  onStart?: (value: number) => void
  onChange?: (value: number) => void
  onEnd?: (value: number) => void
  testID?: string
}
