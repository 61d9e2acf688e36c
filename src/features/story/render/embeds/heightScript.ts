/** No post is higher. A page that says so would push the rest of the story out of reach. */
export const HIGHEST = 10_000

interface Options {
  /** Some providers stretch their page to the height it is given. */
  heightFromBodyOnly?: boolean
  /** How much smaller the page is drawn. */
  initialScale?: number
  maxHeight?: number
}

/** Runs in an embedded page: posts its height, at first and whenever it changes. */
export function heightScript({ heightFromBodyOnly, initialScale, maxHeight }: Options) {
  return `(function () {
    var last
    function measure() {
      var page = document.documentElement
      var height = Math.max(document.body.clientHeight, document.body.scrollHeight)
      // A page that fits is as high as its frame, which says nothing.
      var overflows = ${!heightFromBodyOnly} && page.scrollHeight > page.clientHeight
      return overflows ? Math.max(height, page.scrollHeight) : height
    }
    function tell() {
      var height = Math.min(measure(), ${maxHeight ?? HIGHEST}) * ${initialScale ? initialScale + 0.05 : 1}
      if (height === last) return
      last = height
      window.ReactNativeWebView.postMessage(String(height))
    }
    if (window.ResizeObserver) new ResizeObserver(tell).observe(document.body)
    window.addEventListener('load', tell)
    window.addEventListener('resize', tell)
    tell()
  })()`
}

/** An embed that comes back into view takes the room that it had, so that the text doesn't jump. */
export const knownHeights = new Map<string, number>()

/** The height that a page has posted, or undefined for any other message. */
export function heightIn(message: string) {
  const height = Number.parseInt(message, 10)
  return height >= 0 ? Math.min(height, HIGHEST) : undefined
}
