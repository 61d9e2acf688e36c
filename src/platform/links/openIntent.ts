type Open = (url: string) => Promise<void>

/**
 * Web pages name an Android app in a form of address that only browsers understand:
 * `intent://path#Intent;scheme=…;package=…;S.browser_fallback_url=…;end`. Without that app the page's
 * own way out opens, or else the app's place in the store.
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
