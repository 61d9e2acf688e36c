import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import type { Network } from './types'

export * from './types'

export const network: Network = {
  isConnected: async () => isConnected(await NetInfo.fetch()),
  onChange(listener) {
    let last: NetInfoState | undefined
    return NetInfo.addEventListener(state => {
      // When a phone switches from Wi-Fi to the mobile network, it never reports a loss of the connection. But
      // responses to requests that were sent over Wi-Fi don't arrive any more. So this calls the listener with false
      // first, and the requests are sent again.
      if (last?.isConnected && last.type !== state.type) listener(false)
      last = state
      listener(isConnected(state) !== false)
    })
  },
}

/** The first state can be "unknown", which doesn't mean offline. */
const isConnected = (state: NetInfoState) =>
  state.type === 'unknown' ? undefined : state.isConnected === true
