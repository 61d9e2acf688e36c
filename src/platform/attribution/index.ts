import appsFlyer from 'react-native-appsflyer'
import { settings } from '@/settings'
import type { Attribution } from './types'

export * from './types'

const isOn = settings.APPSFLYER_DEV_KEY !== ''

export const attribution: Attribution = {
  start({ devKey, appId }) {
    if (!devKey) return
    const options = {
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
    }
    appsFlyer.initSdk(
      { ...options, devKey, appId },
      () => {},
      () => {},
    )
  },
  async setCustomerUserId(id) {
    if (isOn) await new Promise<void>(resolve => appsFlyer.setCustomerUserId(id, () => resolve()))
  },
  updateUninstallToken(token) {
    if (isOn) appsFlyer.updateServerUninstallToken(token, () => {})
  },
  onInstallConversion: listener =>
    isOn
      ? appsFlyer.onInstallConversionData(data => listener({ data: JSON.stringify(data) }))
      : () => {},
  onDeepLink: listener =>
    isOn ? appsFlyer.onDeepLink(({ data }) => listener({ data })) : () => {},
}
