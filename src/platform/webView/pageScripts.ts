// The scripts inside a web view's page. Pages send messages to the app with `window.ReactNativeWebView.postMessage`. On
// a phone the web view adds this function, in a browser `browserBridge` does.

/** The messages that the page in the iframe sends to `WebView`. */
type FrameMessage =
  | { lorvantaFrame: 'message'; value: string }
  | { lorvantaFrame: 'link'; value: string }
  | { lorvantaFrame: 'touch'; value: '' }

const browserBridge = `(function () {
  function send(kind, value) { parent.postMessage({ lorvantaFrame: kind, value: value }, '*') }
  window.ReactNativeWebView = { postMessage: function (text) { send('message', String(text)) } }
  window.addEventListener('message', function (event) {
    if (event.source !== parent || !event.data) return
    if (typeof event.data.runScript === 'string') (0, eval)(event.data.runScript)
    if (typeof event.data.message === 'string') {
      document.dispatchEvent(new MessageEvent('message', { data: event.data.message }))
    }
  })
  document.addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href]')
    if (!link || event.defaultPrevented || !/^https?:/.test(link.href)) return
    event.preventDefault()
    send('link', link.href)
  })
  document.addEventListener('pointerdown', function () { send('touch', '') }, true)
})();`

interface FramePage {
  html: string
  baseUrl?: string
  script?: string
}

/** Adds the app's scripts to the page, as the phone's web view does. */
export function pageForFrame({ html, baseUrl, script = '' }: FramePage) {
  const base = baseUrl ? `<base href="${baseUrl.replace(/"/g, '&quot;')}">` : ''
  const late = script && `window.addEventListener('load', function () {\n${script}\n});`
  const scripts = [browserBridge, late].filter(Boolean).map(inTag).join('')
  // The scripts are inserted after the opening tags. Before the doctype they would switch the page to quirks mode.
  const opening = html.match(/^\s*(<!doctype[^>]*>)?\s*(<html[^>]*>)?\s*(<head[^>]*>)?/i)?.[0] ?? ''
  return (opening || '<!doctype html>') + base + scripts + html.slice(opening.length)
}

const inTag = (script: string) => `<script>${script.replace(/<\/script/gi, '<\\/script')}</script>`

/** Accepts only messages from the view's own iframe, in the format of `browserBridge`. */
export function readFrameMessage(event: { source: unknown; data: unknown }, frame: unknown) {
  if (!frame || event.source !== frame) return null
  const report = event.data as FrameMessage | null
  if (typeof report !== 'object' || report === null || typeof report.value !== 'string') return null
  // The page's own scripts can also send a link, and a URL with another scheme could run a script in the app.
  if (report.lorvantaFrame === 'link' && !/^https?:/i.test(report.value)) return null
  return ['message', 'link', 'touch'].includes(report.lorvantaFrame) ? report : null
}
