// Lists render their next rows in `requestIdleCallback`, which a busy browser may not call as long as the reader
// scrolls. So this adds a timeout. It must run before React Native is loaded, which keeps a reference to the
// function.
const { requestIdleCallback } = globalThis
if (requestIdleCallback) {
  globalThis.requestIdleCallback = (callback, options) =>
    requestIdleCallback(callback, { timeout: 300, ...options })
}

export {}
