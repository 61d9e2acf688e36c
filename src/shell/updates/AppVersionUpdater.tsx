/*
 * Decides whether to remind the reader of a new version, and passes that decision and the two
 * possible answers down through a context. On mount it asks the store, then lets `nextReminder`
 * judge the stored record, which holds a date and a count. Accepting, canceling or dismissing
 * hides the reminder, and they differ in what is left in the record for the next start.
 */
import { createContext, type ReactNode, useEffect, useState } from 'react'
import { getString, removeItem, setString } from '@/core/data/store'
import { inAppUpdates } from '@/platform/inAppUpdates'
import { links } from '@/platform/links'
import { settings } from '@/settings'
import { DateFormat, getCurrentDate } from '@/shell/sharedUtils'
import { nextReminder, REMINDERS, type ReminderRecord } from './nextReminder'

export const UPDATE_REMINDER_KEY = 'APP_UPDATER_INFO_ANDROID'

/**
 * The defaults let a component use the context without a provider: no reminder is shown, and both
 * functions do nothing.
 */
export const AppVersionUpdaterContext = createContext({
  showReminder: false,
  dismissReminder: async () => {},
  updateApp: async () => {},
})

/** Checks once per start whether the store has a newer version and a reminder is due. */
export function AppVersionUpdater({ children }: { children?: ReactNode }) {
  const [showReminder, setShowReminder] = useState(false)
  // The date is fixed at mount, so the check runs once even if the app stays open past midnight,
  // and a dismissal is stored with the same date as the check.
  const [today] = useState(() => getCurrentDate(DateFormat.yyyyMMdd))

  useEffect(() => {
    // If the store can't be asked or the record can't be parsed, the reminder stays hidden.
    isReminderDue(today).then(setShowReminder, () => {})
  }, [today])

  const dismissReminder = async () => {
    // Storing the full count uses up the remaining reminders for this update. Without a record
    // there is nothing to end.
    if (getString(UPDATE_REMINDER_KEY)) write({ lastUpdated: today, count: REMINDERS })
    setShowReminder(false)
  }

  const updateApp = async () => {
    try {
      const result = await inAppUpdates.startFlexible()
      // Canceling the store's dialog counts as a dismissal. Any other result hides the reminder
      // but leaves the count, so a later start can remind again.
      if (result === 'canceled') await dismissReminder()
      else setShowReminder(false)
    } catch {
      // A failure to open the page is swallowed here so that the dismissal after it still runs.
      await openStorePage().catch(() => {})
      await dismissReminder()
    }
  }

  return (
    <AppVersionUpdaterContext value={{ showReminder, dismissReminder, updateApp }}>
      {children}
    </AppVersionUpdaterContext>
  )
}

async function isReminderDue(today: string) {
  if (!(await inAppUpdates.isAvailable())) {
    // With no update on offer the old count is dropped, so the next version starts with a fresh
    // series of reminders.
    removeItem(UPDATE_REMINDER_KEY)
    return false
  }
  const next = nextReminder(
    JSON.parse(getString(UPDATE_REMINDER_KEY) || '{}') as ReminderRecord,
    today,
  )
  // Stored before the reminder is shown, so it counts even if the reader ignores it or a screen
  // hides it.
  if (next) write(next)
  return next !== null
}

function write(record: ReminderRecord) {
  try {
    setString(UPDATE_REMINDER_KEY, JSON.stringify(record))
  } catch {
    // If the record can't be stored, the reader gets one reminder too many.
  }
}

async function openStorePage() {
  const address = settings.PUBLIC_GOOGLE_PLAY_LINK
  // If the link can't be opened, nothing happens and no error is thrown.
  if (await links.canOpenURL(address)) await links.openURL(address)
}
