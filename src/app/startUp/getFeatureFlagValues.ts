import { getItemFromStorage, setString } from '@/core/data/store'
import { settings } from '@/settings'
import {
  FeatureFlagConstant,
  FeatureFlagDevTools,
  type FlagPair,
  registeredFeatures,
} from '@/shell/flags'

/**
 * The flags with their stored values. Null if the stored data are invalid. Also stores the value of
 * `CODEPUSH_INTERNAL_SERVER` as "internal_codepush".
 */
export async function getFeatureFlagValues(userAliasId?: string) {
  const [overrides, serverValues] = await Promise.all([
    getItemFromStorage('ff-override'),
    userAliasId ? getItemFromStorage(`ff-server:${userAliasId}`) : null,
  ])
  try {
    const flags = new FeatureFlagDevTools(
      registeredFeatures,
      readPairs(serverValues),
      settings.RELEASE_STAGE === 'production' ? undefined : readPairs(overrides),
      userAliasId ?? 'user-alias-id-not-found',
    )
    storeUpdateServer(flags.isActive(FeatureFlagConstant.CODEPUSH_INTERNAL_SERVER))
    return flags
  } catch {
    return null
  }
}

function storeUpdateServer(isInternal: boolean) {
  try {
    setString('internal_codepush', isInternal ? '1' : '0')
  } catch {
    // The phone's storage is full. The flags are valid all the same.
  }
}

function readPairs(text: string | null): FlagPair[] | undefined {
  const pairs = text ? JSON.parse(text) : undefined
  return Array.isArray(pairs) ? pairs : undefined
}
