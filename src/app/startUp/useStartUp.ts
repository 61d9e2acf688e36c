import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { closeLastLogin } from '@/core/data/loginRef'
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

const decided = {
  featureFlags: new FeatureFlagDevTools(registeredFeatures),
  activeExperiments: registeredExperiments,
}

const atFirst = {
  ...decided,
  /** The screens may be drawn. Once true it stays so. */
  appReady: false,
  isEmulator: false,
  /** The service has closed the app until its next start. */
  showBlockBanner: false,
}

/** Everything that happens between the first frame and the first screen, and on later returns. */
export function useStartUp() {
  const [progress, setProgress] = useState(atFirst)
  // Newly decided flags wait here: they reach the screens with the next step, never in between.
  const latest = useRef(decided)

  const advance = (step: Partial<typeof atFirst>) => {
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
      advance({ appReady: true, isEmulator })
    } catch {
      advance({ appReady: true })
    }
  }

  /** Asks the services again. What they say about flags holds from the next start at the latest. */
  const onAppReady = async (userAliasId?: string) => {
    getServerActiveExperiments(userAliasId)
    getServerFeatureFlagValues(userAliasId).then(() => readFlags(userAliasId))
    if (await isClosedByService()) advance({ showBlockBanner: true })
  }

  const startApp = useEffectEvent(() => {
    closeLastLogin()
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
    const stopFollowing = appState.onChange(handleAppStateChange)
    return () => {
      stopFollowing()
      if (device.systemName === 'ios') orientation.unlock()
    }
  }, [])

  return { ...progress, onAppReady }
}

/** Settles who the reader is. The app starts without an answer too. */
async function startTracking(version: string) {
  trackerInstance.setAppVersion(version)
  try {
    const identity = await trackerInstance.init(undefined, undefined, device.uniqueId())
    return identity?.userAliasId
  } catch {
    return trackerInstance.userIdentity?.userAliasId
  }
}

/** The update service answers too late for the first events, so its last answer stands in at first. */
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
      // Nothing could take the place of what is thrown away.
      if (!(await network.isConnected())) return
      await clearImageCaches()
      removeItem('storeDateTime')
    }
    setString('storeDateTime', String(now))
  } catch {
    // The next return to the app tries again.
  }
}
