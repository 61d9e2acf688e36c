import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import type { Network } from './types'

export * from './types'

export const network: Network = {
  isConnected: async () => isConnected(await NetInfo.fetch()),
  onChange(listener) {
    let last: NetInfoState | undefined
    return NetInfo.addEventListener(state => {
      // A phone goes from Wi-Fi to its mobile network without a word of a loss, but what was on its way
      // through the one doesn't arrive through the other.
      if (last?.isConnected && last.type !== state.type) listener(false)
      last = state
      listener(isConnected(state) !== false)
    })
  },
}

/** A phone that is asked for the first time doesn't know its network yet, which is no loss. */
const isConnected = (state: NetInfoState) =>
  state.type === 'unknown' ? undefined : state.isConnected === true
