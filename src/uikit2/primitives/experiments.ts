import { createExperimentContext } from '@/uikit/core/experiments/createExperimentContext'

export { ExperimentUtils } from '@/uikit/core/experiments/ExperimentUtils'
export const { ExperimentConsumer, ExperimentProvider, Experiment, useExperiment, Variant } =
  createExperimentContext()
