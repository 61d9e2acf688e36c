/** In points. A page that reports a greater height would push the rest of the story out of the reader's reach. */
export const MAX_HEIGHT = 10_000

interface Options {
  /** Ignores the height of the `html` element, which on some providers' pages grows to the height of the frame. */
  heightFromBodyOnly?: boolean
  /** The scale at which the page is rendered. */
  initialScale?: number
  maxHeight?: number
}

/** Runs in an embedded page and posts its height, at first and after each change. */
export function heightScript({ heightFromBodyOnly, initialScale, maxHeight }: Options) {
  return `(function () {
    var last
    function measure() {
      var page = document.documentElement
      var height = Math.max(document.body.clientHeight, document.body.scrollHeight)
      // If the page doesn't overflow, page.scrollHeight is the height of the frame, not of the content.
      var overflows = ${!heightFromBodyOnly} && page.scrollHeight > page.clientHeight
      return overflows ? Math.max(height, page.scrollHeight) : height
    }
    function postHeight() {
      var height = Math.min(measure(), ${maxHeight ?? MAX_HEIGHT}) * ${initialScale ? initialScale + 0.05 : 1}
      if (height === last) return
      last = height
      window.ReactNativeWebView.postMessage(String(height))
    }
    if (window.ResizeObserver) new ResizeObserver(postHeight).observe(document.body)
    window.addEventListener('load', postHeight)
    window.addEventListener('resize', postHeight)
    postHeight()
  })()`
}

/**
 * The last height of each embed, by URL. An embed that scrolls back into view starts with this height, so that the text
 * below it doesn't jump.
 */
export const lastHeights = new Map<string, number>()

/** The height in a message from the page. Undefined for any other message. */
export function parseHeight(message: string) {
  const height = Number.parseInt(message, 10)
  return height >= 0 ? Math.min(height, MAX_HEIGHT) : undefined
}
