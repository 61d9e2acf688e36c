import { createExperimentContext } from './createExperimentContext'

const family = createExperimentContext()

export const ExperimentProvider = family.ExperimentProvider
export const ExperimentConsumer = family.ExperimentConsumer
export const useExperiment = family.useExperiment
export const Experiment = family.Experiment
export const Variant = family.Variant
