// The smallest screen that the app supports.
export const width = 320
export const height = 640
