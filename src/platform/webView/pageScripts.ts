/**
 * The page side of a web view. Pages reach the app through `window.ReactNativeWebView.postMessage`,
 * which the phone provides and `browserBridge` provides in the browser.
 */

/** What the browser's frame tells its view. */
type FrameReport =
  | { lorvantaFrame: 'message'; value: string }
  | { lorvantaFrame: 'link'; value: string }
  | { lorvantaFrame: 'touch'; value: '' }

const browserBridge = `(function () {
  function tell(kind, value) { parent.postMessage({ lorvantaFrame: kind, value: value }, '*') }
  window.ReactNativeWebView = { postMessage: function (text) { tell('message', String(text)) } }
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
    tell('link', link.href)
  })
  document.addEventListener('pointerdown', function () { tell('touch', '') }, true)
})();`

interface FramePage {
  html: string
  baseUrl?: string
  script?: string
}

/** The page with the app's scripts in it, the way the phone's web view would add them. */
export function pageForFrame({ html, baseUrl, script = '' }: FramePage) {
  const base = baseUrl ? `<base href="${baseUrl.replace(/"/g, '&quot;')}">` : ''
  const late = script && `window.addEventListener('load', function () {\n${script}\n});`
  const scripts = [browserBridge, late].filter(Boolean).map(inTag).join('')
  // Right behind the opening tags: in front of the document type the page would lose its layout mode.
  const opening = html.match(/^\s*(<!doctype[^>]*>)?\s*(<html[^>]*>)?\s*(<head[^>]*>)?/i)?.[0] ?? ''
  return (opening || '<!doctype html>') + base + scripts + html.slice(opening.length)
}

const inTag = (script: string) => `<script>${script.replace(/<\/script/gi, '<\\/script')}</script>`

/** Takes only what the view's own frame says, in the form that its bridge uses. */
export function reportFrom(event: { source: unknown; data: unknown }, frame: unknown) {
  if (!frame || event.source !== frame) return null
  const report = event.data as FrameReport | null
  if (typeof report !== 'object' || report === null || typeof report.value !== 'string') return null
  // The page can say so by itself, and an address of another kind may be a script.
  if (report.lorvantaFrame === 'link' && !/^https?:/i.test(report.value)) return null
  return ['message', 'link', 'touch'].includes(report.lorvantaFrame) ? report : null
}
