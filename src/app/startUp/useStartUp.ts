import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { endUnfinishedLogin } from '@/core/data/loginRef'
import { getString, removeItem, setString } from '@/core/data/store'
import { OnboardingStatusService } from '@/features/account/onboarding/OnboardingStatusService'
import { SnapComposer } from '@/features/media/snaps/SnapComposer'
import { type AppStateName, appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { facebook } from '@/platform/facebook'
import { fonts } from '@/platform/fonts'
import { clearImageCaches } from '@/platform/images'
import { network } from '@/platform/network'
import { orientation } from '@/platform/orientation'
import { overTheAir } from '@/platform/overTheAir'
import { performance } from '@/platform/performance'
import { settings } from '@/settings'
import { FeatureFlagDevTools, registeredFeatures } from '@/shell/flags'
import { trackerInstance } from '@/tracking/trackerInstance'
import { getActiveExperiments, registeredExperiments } from './activeExperiments'
import { getFeatureFlagValues } from './getFeatureFlagValues'
import { checkPushNotificationPermission, checkTrackingStatusPermission } from './permissions'
import {
  getServerActiveExperiments,
  getServerFeatureFlagValues,
  getUrlRedirectConfig,
  getWhitelistSiteList,
  isClosedByService,
} from './remoteConfiguration'
import { startUpdates } from './startUpdates'

const ONE_HOUR = 3600000

const defaults = {
  featureFlags: new FeatureFlagDevTools(registeredFeatures),
  activeExperiments: registeredExperiments,
}

const initialProgress = {
  ...defaults,
  /** Whether the screens can be rendered. Never changes back to false. */
  appReady: false,
  isEmulator: false,
  /** The server's app status has closed the app. Stays true until the next start. */
  showBlockBanner: false,
}

/** Everything that is done at the start of the app, and whenever the reader returns to it. */
export function useStartUp() {
  const [progress, setProgress] = useState(initialProgress)
  // New flags are stored here first. They only reach the screens together with the next change of `progress`.
  const latest = useRef(defaults)

  const updateProgress = (step: Partial<typeof initialProgress>) => {
    const newest = latest.current
    setProgress(before => ({ ...before, ...step, ...newest }))
  }

  const readFlags = async (userAliasId?: string) => {
    const featureFlags = await getFeatureFlagValues(userAliasId)
    if (featureFlags) latest.current = { ...latest.current, featureFlags }
  }

  const readExperiments = async (userAliasId?: string) => {
    const activeExperiments = await getActiveExperiments(userAliasId)
    if (activeExperiments?.size) latest.current = { ...latest.current, activeExperiments }
  }

  const prepareFirstScreen = async (userAliasId?: string) => {
    SnapComposer.delAllViewableSnapItem()
    try {
      const [isEmulator] = await Promise.all([
        device.isEmulator(),
        readFlags(userAliasId),
        readExperiments(userAliasId),
        OnboardingStatusService.setIsFinishedOnboardingStatusFromStorage(),
        SnapComposer.loadViewableSnapItemFromStorage(),
        fonts.load(),
      ])
      getWhitelistSiteList()
      getUrlRedirectConfig()
      updateProgress({ appReady: true, isEmulator })
    } catch {
      updateProgress({ appReady: true })
    }
  }

  /** Fetches the experiments, flags and app status. New flags are used from the next start at the latest. */
  const onAppReady = async (userAliasId?: string) => {
    getServerActiveExperiments(userAliasId)
    getServerFeatureFlagValues(userAliasId).then(() => readFlags(userAliasId))
    if (await isClosedByService()) updateProgress({ showBlockBanner: true })
  }

  const startApp = useEffectEvent(() => {
    endUnfinishedLogin()
    facebook.start(settings.FB_APP_ID, settings.FB_APP_CLIENT_TOKEN)
    checkPushNotificationPermission()
    if (device.systemName === 'ios') orientation.lockToPortrait()
    else performance.setEnabled(true)
    AuthHelper.refreshingAccessToken(trackerInstance).catch(() => {})
    const identity = startTracking(`${device.appVersion}:${getString('codepushVersion') || 'V0'}`)
    syncAppVersion()
    startUpdates()
    identity.then(prepareFirstScreen)
  })

  const handleAppStateChange = useEffectEvent((state: AppStateName) => {
    if (state !== 'active') return
    clearOldImages()
    if (!progress.appReady) return
    onAppReady(trackerInstance.userIdentity?.userAliasId)
    checkTrackingStatusPermission()
  })

  useEffect(() => {
    startApp()
    const unsubscribe = appState.onChange(handleAppStateChange)
    return () => {
      unsubscribe()
      if (device.systemName === 'ios') orientation.unlock()
    }
  }, [])

  return { ...progress, onAppReady }
}

/**
 * Identifies the reader for tracking. If only storing the new identity fails, it is used nevertheless. After any other
 * failure the app starts without an identity.
 */
async function startTracking(version: string) {
  trackerInstance.setAppVersion(version)
  try {
    const identity = await trackerInstance.init(undefined, undefined, device.uniqueId())
    return identity?.userAliasId
  } catch {
    return trackerInstance.userIdentity?.userAliasId
  }
}

/**
 * The label of the running update is known only after the first tracking events. Those contain the label that was
 * stored at the last start.
 */
async function syncAppVersion() {
  const label = (await overTheAir.metadata())?.label || 'V0'
  setString('codepushVersion', label)
  trackerInstance.setAppVersion(`${device.appVersion}:${label}`)
}

async function clearOldImages() {
  const now = Date.now()
  const clearedAt = getString('storeDateTime')
  try {
    if (clearedAt) {
      if (now - Number(clearedAt) <= ONE_HOUR) return
      // Without a connection the pictures couldn't be loaded again.
      if (!(await network.isConnected())) return
      await clearImageCaches()
      removeItem('storeDateTime')
    }
    setString('storeDateTime', String(now))
  } catch {
    // The pictures are removed when the reader next returns to the app.
  }
}
