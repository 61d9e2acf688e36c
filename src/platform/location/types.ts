export interface Position {
  latitude: number
  longitude: number
  /** In metres. */
  accuracy?: number
}

interface Options {
  timeout?: number
  maximumAge?: number
  /** Android may ask the reader to switch the phone's location on. */
  maySwitchOn?: boolean
}

export interface Location {
  /** Needs the permission "location". */
  current(options?: Options): Promise<Position>
}
