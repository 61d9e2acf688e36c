import type { ExperimentSet } from './createExperimentContext'

export const ExperimentUtils = {
  /** Parses the assignment service's list of "prefix:experiment:bucket". */
  arrayToActiveExperiments(list: readonly string[]): ExperimentSet {
    const experiments: ExperimentSet = new Map()
    for (const text of list) {
      const [prefix, name, bucket] = text.split(':')
      if (prefix && name && bucket) experiments.set(name, bucket)
    }
    return experiments
  },
}
