import type { LocalState } from '@apollo/client/local-state'
import type { AppVersionStageInput, AppVersions } from '@/core/data/schemaTypes'
import { settings } from '@/settings'
import { Header } from '../store'

type AppVersionReply = Pick<AppVersions, 'id'> &
  Partial<Record<'android' | 'ios' | 'web', { version: string; releaseNote: string }>>

/** Fields of `Query` that are resolved on the phone. */
export const resolvers: LocalState.Resolvers = {
  Query: {
    IsLoggedIn: (_root, { userID }: { userID?: string }) => Boolean(userID),
    GetAllAppVersion: async (_root, { stage }: { stage: AppVersionStageInput }) => {
      const address = `${settings.PUBLIC_DEVTOOLS_API_CDN}/app-version/${stage.toLowerCase()}`
      const reply = await fetch(address, {
        headers: {
          'Cache-Control': 'no-cache',
          Pragma: 'no-cache',
          accept: '*/*',
          'content-type': Header.ContentType.JSON,
        },
      })
      if (!reply.ok)
        throw new Error(`The request for the app versions failed with status ${reply.status}`)
      const { id, android, ios, web } = (await reply.json()) as AppVersionReply
      return {
        __typename: 'AppVersions',
        id,
        android: addAppVersionTypename(android),
        ios: addAppVersionTypename(ios),
        web: addAppVersionTypename(web),
      }
    },
  },
}

function addAppVersionTypename(version?: { version: string; releaseNote: string }) {
  return version ? { __typename: 'AppVersion', ...version } : null
}
