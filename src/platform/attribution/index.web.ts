import { offerTriggers, record } from '../browserTest'
import { createEmitter } from '../emitter'
import type { Attribution, AttributionLink, InstallConversion } from './types'

export * from './types'

const installs = createEmitter<InstallConversion>()
const links = createEmitter<AttributionLink>()

offerTriggers('attribution', {
  install: (conversion: unknown) => installs.emit({ data: JSON.stringify(conversion) }),
  deepLink: (url: string) => links.emit({ data: { deep_link_value: url } }),
})

export const attribution: Attribution = {
  start: options => record('attribution', 'start', options),
  setCustomerUserId: async id => record('attribution', 'setCustomerUserId', id),
  updateUninstallToken: token => record('attribution', 'updateUninstallToken', token),
  onInstallConversion: installs.on,
  onDeepLink: links.on,
}
