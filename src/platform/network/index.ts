import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import type { Network } from './types'

export * from './types'

export const network: Network = {
  isConnected: async () => isConnected(await NetInfo.fetch()),
  onChange: listener => NetInfo.addEventListener(state => listener(isConnected(state))),
}

/** Null, "not known yet", counts as a loss until the phone knows better. */
const isConnected = (state: NetInfoState) => state.isConnected === true
