import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'

/**
 * The phone has the code of every page; a browser fetches it when the page is first opened. Without a
 * connection the page waits for it, like any other request.
 */
export async function fetchCode<Code>(load: () => Promise<Code>): Promise<Code> {
  try {
    return await load()
  } catch (failure) {
    if (ConnectionIndicatorHelper.isConnected) throw failure
    await new Promise<void>(resolve => {
      const id = ConnectionIndicatorHelper.addAutoRetryCallback(() => {
        ConnectionIndicatorHelper.removeAutoRetryCallback(id)
        resolve()
      })
    })
    return fetchCode(load)
  }
}
