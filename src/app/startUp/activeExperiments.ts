import { getItemFromStorage } from '@/core/data/store'
import { ExperimentUtils } from '@/uikit'

type ExperimentSet = ReturnType<typeof ExperimentUtils.arrayToActiveExperiments>

/** The A/B experiments that the app takes part in, each with its usual bucket. */
export const registeredExperiments: ExperimentSet = new Map()

/** The buckets that the assignment service chose for the reader, or null when none are stored. */
export async function getActiveExperiments(userAliasId?: string): Promise<ExperimentSet | null> {
  if (!userAliasId) return null
  const stored = await getItemFromStorage(`abtest-server:${userAliasId}`)
  try {
    return stored ? ExperimentUtils.arrayToActiveExperiments(JSON.parse(stored)) : null
  } catch {
    return null
  }
}
