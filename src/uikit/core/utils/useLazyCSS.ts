/** Loads a stylesheet on web pages. The app has none. */
export function useLazyCSS(_address: string): void {}
