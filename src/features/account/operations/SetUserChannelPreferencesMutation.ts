import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type {
  SetUserChannelPreferences,
  SetUserChannelPreferencesVariables,
} from '@/core/data/types'
import { channelFragment } from '@/core/records/channel'

const mutation = gql`
  mutation SetUserChannelPreferences($preferences: UserChannelPreferenceScreenInput!) {
    SetUserChannelPreferences(preferences: $preferences) {
      userAliasID
      preferedChannels { ...Channel }
    }
  }
  ${channelFragment}
`

export default class SetUserChannelPreferencesMutation extends Mutation<
  SetUserChannelPreferences,
  SetUserChannelPreferencesVariables
> {
  static mutation = mutation
}

export const useSetUserChannelPreferencesMutation = mutationHook(SetUserChannelPreferencesMutation)
