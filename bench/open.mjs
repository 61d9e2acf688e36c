/** Opens a page. The functions in `initScripts` run before its own scripts, each with its argument. */
export function open(browser, url, initScripts, options) {
  const before = initScripts
    .map(([code, values]) => `(${code})(${JSON.stringify(values)})`)
    .join(';')
  return browser.open(url, { before, ...options })
}

export const pause = time => new Promise(resolve => setTimeout(resolve, time))

export const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]
