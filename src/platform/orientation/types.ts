export interface Orientation {
  lockToPortrait(): Promise<void>
  lockToLandscape(): Promise<void>
  unlock(): Promise<void>
}
