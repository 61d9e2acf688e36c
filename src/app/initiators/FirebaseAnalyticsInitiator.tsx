import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { FindCurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { analytics } from '@/platform/analytics'
import { crashlytics } from '@/platform/crashlytics'
import { crashReporter } from '@/platform/crashReporter'
import { device } from '@/platform/device'
import { overTheAir } from '@/platform/overTheAir'
import { settings } from '@/settings'
import type { Tracker } from '@/tracking/Tracker'

type User = FindCurrentUser['FindCurrentUser']

/** Enables analytics in production only, and sets the reader's identity in analytics and crash reports. */
export function FirebaseAnalyticsInitiator({
  tracker,
  children,
}: {
  tracker: Tracker
  children?: ReactNode
}) {
  useState(() => {
    analytics.setEnabled(settings.RELEASE_STAGE === 'production')
    analytics.setUserProperties({
      app_name: device.applicationName,
      app_version: tracker.appVersion || device.appVersion,
      device_id: device.uniqueId(),
    })
  })
  const { data, loading } = useFindCurrentUserQuery({
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  return (
    <>
      <FirebaseAnalyticsUserListener
        user={data?.FindCurrentUser}
        tracker={tracker}
        loading={loading}
      />
      {children}
    </>
  )
}

export function FirebaseAnalyticsUserListener({
  user,
  tracker,
  loading,
}: {
  user?: User
  tracker: Tracker
  loading: boolean
}) {
  const isFirst = useRef(true)
  const identify = useEffectEvent(() => {
    const id = user?.id ?? null
    analytics.setUserId(id)
    analytics.setUserProperties({
      user_alias_id: tracker.userIdentity?.userAliasId ?? '',
      cookie_id: tracker.userIdentity?.cookieId ?? '',
    })
    if (!loading) {
      analytics.setUserProperties({
        custom_user_id: id,
        login_status: user ? 'logged_in' : 'non_logged_in',
      })
    }
    const email = textOf(user?.email)
    const details = { email, username: user?.username ?? '', phoneNumber: textOf(user?.phone) }
    crashlytics.setUserId(id ?? '')
    crashlytics.setAttributes(details)
    crashReporter.setUser({ id: id ?? '', ...(isFirst.current ? details : { email }) })
    isFirst.current = false
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the reader changes
  useEffect(() => identify(), [user])
  useEffect(() => describePhone(), [])
  return null
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

/**
 * Adds details about the phone to crash reports, each as soon as it is known. The carrier is only added if the IP
 * address can't be found out.
 */
function describePhone() {
  const ignore = () => {}
  findPublicAddress()
    .then(
      ipAddress => crashlytics.setAttributes({ ipAddress }),
      async () => crashlytics.setAttributes({ carrier: await device.carrier() }),
    )
    .catch(ignore)
  device.userAgent().then(userAgent => crashlytics.setAttributes({ userAgent }), ignore)
  overTheAir.metadata().then(update => {
    if (!update) return
    crashlytics.setAttributes({ codepushVersion: update.label })
    crashReporter.setTag('codepushVersion', update.label)
  }, ignore)
}

async function findPublicAddress() {
  if (!settings.IP_LOOKUP_URL) throw new Error('IP_LOOKUP_URL is empty')
  const reply = await fetch(settings.IP_LOOKUP_URL)
  if (!reply.ok) throw new Error(reply.statusText)
  return (await reply.text()).trim()
}
