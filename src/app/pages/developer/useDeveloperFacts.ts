import { useEffect, useState } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { getString } from '@/core/data/store'
import { device } from '@/platform/device'
import { overTheAir } from '@/platform/overTheAir'
import { UPDATE_REMINDER_KEY } from '@/shell/updates/AppVersionUpdater'
import type { ReminderRecord } from '@/shell/updates/nextReminder'
import type { Tracker } from '@/tracking/Tracker'
import { codepushPackageToText, configurationToText } from './updateTexts'

/** The values before they have loaded. */
const initialFacts = {
  pushId: null,
  sessionId: null,
  accessToken: null,
  refreshToken: null,
  reminder: null,
  configuration: null,
  metadata: null,
} satisfies Record<string, string | null>

export type DeveloperFacts = Record<keyof typeof initialFacts, string | null>

export function useDeveloperFacts(tracker: Tracker) {
  const [facts, setFacts] = useState<DeveloperFacts>(initialFacts)
  useEffect(() => {
    const load = (name: keyof DeveloperFacts, fact: Promise<string | null>) =>
      fact
        .catch(handleCallbackError)
        .then(value => setFacts(known => ({ ...known, [name]: value })))

    load('pushId', tracker.cache.getItem('web_tracker_oneSignalPlayerID'))
    load('sessionId', readSessionId(tracker))
    load('accessToken', AuthHelper.getAccessToken().then(mask))
    load('refreshToken', AuthHelper.getRefreshToken().then(mask))
    load('reminder', readReminder())
    load('configuration', overTheAir.configuration().then(configurationToText))
    load(
      'metadata',
      overTheAir.metadata().then(update => update && codepushPackageToText(update)),
    )
  }, [tracker])
  return facts
}

export const handleCallbackError = (error: unknown) =>
  `[Error] ${error instanceof Error ? error.message : error}`

async function readSessionId({ cache }: Tracker) {
  return (await cache.getItem('web_tracker_sessionId')) || cache.getItem('session_id')
}

/** Hides all but the last four characters, on the screen and in the clipboard. */
const mask = (token: string) => token.replace(/.(?=.{4})/g, '*') || null

async function readReminder() {
  const stored = getString(UPDATE_REMINDER_KEY)
  if (!stored) return null
  const { count, lastUpdated } = JSON.parse(stored) as ReminderRecord
  return [
    `current version: ${device.appVersion}`,
    `count: ${count}`,
    `lastUpdated: ${lastUpdated}`,
  ].join('\n')
}
