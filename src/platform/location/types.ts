export interface Position {
  latitude: number
  longitude: number
  /** In metres. */
  accuracy?: number
}

export interface Location {
  /** Needs the permission "location". */
  current(options?: { timeout?: number; maximumAge?: number }): Promise<Position>
}
