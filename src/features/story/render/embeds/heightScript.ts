/** In points. An embedded page that reports more would push the rest of the story out of reach. */
export const MAX_HEIGHT = 10_000

interface Options {
  /** For providers whose page grows to the height of its frame. */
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
      // If the page doesn't overflow, this height is that of its frame.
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
 * The last height of each embed. When it scrolls back into view, it starts with that height, so that the text doesn't
 * jump.
 */
export const lastHeights = new Map<string, number>()

/** The height in a message from the page. Undefined for any other message. */
export function parseHeight(message: string) {
  const height = Number.parseInt(message, 10)
  return height >= 0 ? Math.min(height, MAX_HEIGHT) : undefined
}
