import { useEffect, useState } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { getString } from '@/core/data/store'
import { device } from '@/platform/device'
import { overTheAir } from '@/platform/overTheAir'
import { UPDATE_REMINDER_KEY } from '@/shell/updates/AppVersionUpdater'
import type { ReminderRecord } from '@/shell/updates/nextReminder'
import type { Tracker } from '@/tracking/Tracker'
import { codepushPackageToText, configurationToText } from './updateTexts'

/** Everything that answers late, as text. A fact that isn't known yet is null. */
const nothing = {
  pushId: null,
  sessionId: null,
  accessToken: null,
  refreshToken: null,
  reminder: null,
  configuration: null,
  metadata: null,
} satisfies Record<string, string | null>

export type DeveloperFacts = Record<keyof typeof nothing, string | null>

export function useDeveloperFacts(tracker: Tracker) {
  const [facts, setFacts] = useState<DeveloperFacts>(nothing)
  useEffect(() => {
    const learn = (name: keyof DeveloperFacts, answer: Promise<string | null>) =>
      answer
        .catch(handleCallbackError)
        .then(value => setFacts(known => ({ ...known, [name]: value })))

    learn('pushId', tracker.cache.getItem('web_tracker_oneSignalPlayerID'))
    learn('sessionId', readSessionId(tracker))
    learn('accessToken', AuthHelper.getAccessToken().then(mask))
    learn('refreshToken', AuthHelper.getRefreshToken().then(mask))
    learn('reminder', readReminder())
    learn('configuration', overTheAir.configuration().then(configurationToText))
    learn(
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

/** All but the last four characters stay hidden, on the screen and in the clipboard. */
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
