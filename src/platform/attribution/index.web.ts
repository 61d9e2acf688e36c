import { addTestTriggers, recordCall } from '../browserTest'
import { createEmitter } from '../emitter'
import type { Attribution, AttributionLink, InstallConversion } from './types'

export * from './types'

const installs = createEmitter<InstallConversion>()
const links = createEmitter<AttributionLink>()

addTestTriggers('attribution', {
  install: (conversion: unknown) => installs.emit({ data: JSON.stringify(conversion) }),
  deepLink: (url: string) => links.emit({ data: { deep_link_value: url } }),
})

export const attribution: Attribution = {
  start: options => recordCall('attribution', 'start', options),
  setCustomerUserId: async id => recordCall('attribution', 'setCustomerUserId', id),
  updateUninstallToken: token => recordCall('attribution', 'updateUninstallToken', token),
  onInstallConversion: installs.on,
  onDeepLink: links.on,
}
