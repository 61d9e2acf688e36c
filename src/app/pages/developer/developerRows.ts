import type { NavigationProp } from '@react-navigation/native'
import { removeItem, setString } from '@/core/data/store'
import type { FindCurrentUser } from '@/core/data/types'
import type { StackRoutes } from '@/navigation/routes'
import { crashlytics } from '@/platform/crashlytics'
import { dialogs } from '@/platform/dialogs'
import { overTheAir } from '@/platform/overTheAir'
import { settings } from '@/settings'
import { UPDATE_REMINDER_KEY } from '@/shell/updates/AppVersionUpdater'
import type { UserIdentity } from '@/tracking/trackerRecords'
import type { DeveloperInfoRowProps } from './DeveloperInfoRow'
import { codepushPackageToText } from './updateTexts'
import { type DeveloperFacts, handleCallbackError } from './useDeveloperFacts'

interface Source {
  user: FindCurrentUser['FindCurrentUser'] | undefined
  identity: UserIdentity | null
  facts: DeveloperFacts
  navigate: NavigationProp<StackRoutes>['navigate']
}

/** The rows of the developer page, with their actions. */
export function developerRows({
  user,
  identity,
  facts,
  navigate,
}: Source): DeveloperInfoRowProps[] {
  const infoRow = (title: string, value: unknown) => ({ title, value: String(value || null) })
  return [
    {
      title: 'Make Invalid Access Token',
      value: 'Make Access Token Not Valid',
      action: invalidateAccessToken,
    },
    { title: 'Name', value: user?.name ?? '' },
    infoRow('Email', user?.email),
    infoRow('UserID from GraphQL', user?.id),
    infoRow('UserID on tracker memory', identity?.userId),
    infoRow('UserAliasID', identity?.userAliasId),
    infoRow('CookieID', identity?.cookieId),
    infoRow('SessionID', facts.sessionId),
    infoRow('OneSignalUserID', facts.pushId),
    infoRow('AccessToken', facts.accessToken),
    infoRow('RefreshToken', facts.refreshToken),
    { title: 'Hermes', value: String('HermesInternal' in globalThis) },
    { title: 'App Update Info', value: facts.reminder ?? 'no-data' },
    resetRow('Clear app updater', 'Reset app updater', UPDATE_REMINDER_KEY),
    {
      title: 'CodePush Configurations',
      description: 'The CodePush configuration information from the native side. ',
      value: facts.configuration ?? 'no-data',
    },
    {
      title: 'CodePush Metadata',
      description: 'The CodePush metadata for an installed update',
      value: facts.metadata ?? 'no-data',
    },
    {
      title: 'CodePush Check for Update',
      description:
        'Check the CodePush service whether the configured app deployment has an update available. ',
      value: 'Check CodePush update',
      action: checkForUpdate,
    },
    resetRow('Clear tooltip tab menu', 'Reset tooltip tab menu', 'tab-menu-tooltip'),
    {
      title: 'Feature Flag',
      value: 'Go to feature flag override page',
      action: () => navigate('FeatureFlagDev'),
    },
    { title: 'Ab Test', value: 'Go to abtest page', action: () => navigate('AbTestDev') },
    {
      title: 'Daily Digest',
      value: 'Simulate daily digest from push notification',
      action: () =>
        navigate('Summary', { summaryId: '1582974006', query: '?action=push-notification' }),
    },
    resetRow(
      'Daily Digest',
      'Reset daily digest flag',
      'homepage:summary:markAsReadDate',
      'summary-notification-seen',
    ),
    {
      title: 'Daily Digest',
      value: 'Force enable daily digest homepage',
      action: () => setString('homepage:summary:id', forcedDigest),
    },
    resetRow('Daily Digest', 'Reset force enable daily digest homepage', 'homepage:summary:id'),
    {
      title: 'Crashlytics Send Error',
      value: 'Make app record error by crashlytics',
      action: () => crashlytics.recordError(new Error('Error by developer info')),
    },
  ]
}

const forcedDigest = settings.RELEASE_STAGE === 'staging' ? '1735015513' : '1728986288'

function resetRow(title: string, value: string, ...keys: string[]): DeveloperInfoRowProps {
  return {
    title,
    value,
    action() {
      for (const key of keys) removeItem(key)
    },
  }
}

function invalidateAccessToken() {
  const now = new Date().toISOString()
  setString('access_token', now)
  setString('expires_at', now)
  dialogs.alert('Access Token Has been set to invalid')
}

async function checkForUpdate() {
  const result = await overTheAir.check().then(describe, handleCallbackError)
  dialogs.alert('CodePush Update', result)
}

const describe = (update: Awaited<ReturnType<typeof overTheAir.check>>) =>
  update ? `Update Available!\n${codepushPackageToText(update)}` : 'The app is up to date!'
