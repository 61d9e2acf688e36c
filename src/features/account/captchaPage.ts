import { settings } from '@/settings'

/** The HTML page with the captcha widget. It posts its events to `TurnstileCaptchaView` as JSON. */
export const captchaPage = (theme: 'light' | 'dark', background: string) => `<!doctype html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>
html, body { margin: 0; padding: 0; width: 100%; height: 100%; overflow: hidden; }
body { display: flex; align-items: center; justify-content: center; background: ${background}; }
#cf-turnstile { width: 100%; }
</style>
</head>
<body>
<div id="cf-turnstile"></div>
<script>
var widgetId = null;
function __post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
function __postHeight() {
  var widget = document.getElementById('cf-turnstile');
  var height = widget ? widget.getBoundingClientRect().height : 0;
  // A browser measures 0 while another page, such as the login, covers this one.
  if (height > 0) __post({ type: 'resize', height: height });
}
var __options = {
  sitekey: ${JSON.stringify(settings.PUBLIC_TURNSTILE_SITE_KEY)},
  size: 'flexible',
  language: 'en',
  theme: '${theme}',
  callback: function (token) {
    // The height is posted before the token, because the token enables the form's button. Otherwise the captcha would
    // move the button while the reader presses it.
    __postHeight();
    __post({ type: 'success', token: token });
  },
  'error-callback': function (error) { __post({ type: 'error', error: error }); return true; },
  'before-interactive-callback': function () { __post({ type: 'before-interactive' }); }
};
function __renderWidget(options) {
  if (!window.turnstile) return;
  widgetId = window.turnstile.render('#cf-turnstile', Object.assign({}, __options, options));
}
function __turnstileOnLoad() {
  __renderWidget();
  setTimeout(__postHeight, 1000);
  window.addEventListener('resize', function () { setTimeout(__postHeight, 100); });
}
</script>
<script src="${settings.CAPTCHA_SCRIPT_HOST}/turnstile/v0/api.js?onload=__turnstileOnLoad" onerror="__post({ type: 'unreachable' })" async defer></script>
</body>
</html>`
