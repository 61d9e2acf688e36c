/** The height counts as final after this many equal messages. */
const MAX_REPEATS = 30

/** Sends the app each new height that the embed service's iframe reports, or "error-occurs" if it reports an error. */
export const iframelyRelayScript = `(function () {
  var frame = document.getElementById('lrv-iframely')
  var current = 0
  var repeats = 0
  window.addEventListener('message', function (event) {
    if (repeats >= ${MAX_REPEATS} || !frame || event.source !== frame.contentWindow) return
    var report
    try { report = JSON.parse(event.data) } catch (error) { return }
    if (!report || typeof report !== 'object') return
    if (report.method === 'resize' && typeof report.height === 'number') {
      if (report.height === current) {
        repeats++
        return
      }
      current = report.height
      window.ReactNativeWebView.postMessage(String(current))
      frame.setAttribute('height', String(current))
    } else if (report.error === true) {
      window.ReactNativeWebView.postMessage('error-occurs')
    }
  })
})()`
