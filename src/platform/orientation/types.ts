export interface Orientation {
  lockToPortrait(): Promise<void>
  unlock(): Promise<void>
}
