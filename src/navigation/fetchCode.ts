import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'

/**
 * Loads the code of a page. On a phone the code is part of the app. A browser downloads it when the page is first
 * opened, or, if the connection is lost, as soon as the connection is back.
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
