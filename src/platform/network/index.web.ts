import { addTestTriggers } from '../browserTest'
import { createEmitter } from '../emitter'
import type { Network } from './types'

export * from './types'

const changes = createEmitter<boolean>()
let isConnected = navigator.onLine

window.addEventListener('online', () => set(true))
window.addEventListener('offline', () => set(false))
addTestTriggers('network', { set })

export const network: Network = {
  isConnected: async () => isConnected,
  onChange: changes.on,
}

function set(next: boolean) {
  if (next === isConnected) return
  isConnected = next
  changes.emit(next)
}
