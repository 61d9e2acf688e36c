import { getItemFromStorage } from '@/core/data/store'
import { ExperimentUtils } from '@/uikit'

type ExperimentSet = ReturnType<typeof ExperimentUtils.arrayToActiveExperiments>

/** The app's A/B experiments, with their default buckets. There are none at the moment. */
export const registeredExperiments: ExperimentSet = new Map()

/** The reader's buckets from the assignment service, or null if none are stored. */
export async function getActiveExperiments(userAliasId?: string): Promise<ExperimentSet | null> {
  if (!userAliasId) return null
  const stored = await getItemFromStorage(`abtest-server:${userAliasId}`)
  try {
    return stored ? ExperimentUtils.arrayToActiveExperiments(JSON.parse(stored)) : null
  } catch {
    return null
  }
}
