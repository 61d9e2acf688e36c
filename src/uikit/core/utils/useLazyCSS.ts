/** Web pages load a stylesheet here; the app has none to load. */
export function useLazyCSS(_address: string): void {}
