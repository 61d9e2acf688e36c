type Open = (url: string) => Promise<void>

/**
 * Opens the Android intent links of web pages, which only browsers support:
 * `intent://path#Intent;scheme=…;package=…;S.browser_fallback_url=…;end`. If the app isn't installed, this opens the
 * fallback URL, or else the app's page in the store.
 */
export async function openIntent(url: string, open: Open) {
  const [, path = '', terms = ''] = /^intent:(.*?)#Intent;(.*)$/i.exec(url) ?? []
  const termOf = (name: string) =>
    terms
      .split(';')
      .find(term => term.startsWith(`${name}=`))
      ?.slice(name.length + 1)
  const fallback = decodeURIComponent(termOf('S.browser_fallback_url') ?? '')
  const app = termOf('package')
  try {
    await open(`${termOf('scheme')}:${path}`)
  } catch (failure) {
    if (/^https?:/i.test(fallback)) await open(fallback)
    else if (app) await open(`market://details?id=${app}`)
    else throw failure
  }
}
