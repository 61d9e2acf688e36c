export interface Position {
  latitude: number
  longitude: number
  /** In metres. */
  accuracy?: number
}

interface Options {
  timeout?: number
  maximumAge?: number
  /** Whether Android may show a dialog that switches the phone's location on. */
  mayAskToSwitchOn?: boolean
}

export interface Location {
  /** Requires the permission "location". */
  current(options?: Options): Promise<Position>
}
