/** No screen reads a path's fragment. In a web view's path it belongs to the address that is shown. */
export const withoutFragment = (path: string) =>
  /^\/*(?:browser|internal-webview)\?/.test(path) ? path : path.split('#')[0]
