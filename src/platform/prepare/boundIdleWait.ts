// Lists draw their next rows once the browser is idle, which a busy one may not be for as long as
// the reader scrolls. React Native takes the function when it loads, so this comes before it.
const { requestIdleCallback } = globalThis
if (requestIdleCallback) {
  globalThis.requestIdleCallback = (callback, options) =>
    requestIdleCallback(callback, { timeout: 300, ...options })
}

export {}
