// The smallest screen that the app supports.
export const width = 320
export const height = 640

/** The heights of Android's status bar and of its navigation buttons. The app reaches behind both. */
export const systemBars = { top: 24, bottom: 48 }
