import { send } from '../http.mjs'

/** Replaces the captcha's script by a box that solves itself, or fails for the site key "gagal". */
export const captchaRoutes = [[/^\/captcha\/turnstile\/v0\/api\.js$/, serveScript]]

function serveScript({ response, query }) {
  const onLoad = String(query.onload ?? '').replace(/\W/g, '')
  send(
    response,
    `(${widget})();\n${onLoad && `window.${onLoad} && ${onLoad}();`}`,
    'text/javascript',
  )
}

/** `serveScript` sends this function as text, and it runs in the app's page. */
function widget() {
  const widgets = []
  const solve = ({ box, options }) => {
    box.textContent = 'Memeriksa …'
    setTimeout(() => {
      const hasFailed = options.sitekey === 'gagal'
      box.textContent = hasFailed ? 'Verifikasi gagal' : '✓ Kamu bukan robot'
      if (hasFailed) options['error-callback']('300010')
      else options.callback(`captcha-${Date.now()}`)
    }, 300)
  }
  window.turnstile = {
    render(place, options) {
      const box = document.createElement('div')
      const isDark = options.theme === 'dark'
      box.style.cssText = `box-sizing:border-box;height:65px;padding:20px;border:1px solid #8884;font:16px sans-serif;color:${isDark ? '#eee' : '#222'};background:${isDark ? '#222' : '#fafafa'}`
      document.querySelector(place).append(box)
      widgets.push({ box, options })
      solve(widgets.at(-1))
      return String(widgets.length - 1)
    },
    reset: id => solve(widgets[Number(id ?? 0)]),
  }
}
