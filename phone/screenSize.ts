// The smallest screen that the app is made for.
export const width = 320
export const height = 640
