/*
 * Shows the ways to read an experiment's bucket and a fold's position: by component, hook,
 * consumer or wrapper. Pressing the visible button flips `isAssigned`, which swaps the provider's
 * active experiments, and the readers below it follow. The fold sample is independent of that
 * state.
 */
import { useState } from 'react'
import {
  Button,
  Experiment,
  ExperimentConsumer,
  ExperimentProvider,
  ExperimentUtils,
  FoldProvider,
  Text,
  useExperiment,
  useFold,
  Variant,
  withFold,
} from '@/uikit'
import { Sample } from '../Sample'

/**
 * The strings hold the experiment's name and then the bucket. The name 'tombol' is also the key
 * with which the readers look it up.
 */
const registered = ExperimentUtils.arrayToActiveExperiments(['abtest:tombol:biasa'])
const assigned = ExperimentUtils.arrayToActiveExperiments(['abtest:tombol:mencolok'])

/**
 * Wrapped once, outside the component: a new wrapper on each render would be a new component type
 * and would remount.
 */
const Position = withFold(({ fold }) => <Text>{`withFold: ${fold.position}`}</Text>)

export default function FirstExperiments() {
  // When false, the active map is empty and only the default 'biasa' is left.
  const [isAssigned, setAssigned] = useState(true)
  return (
    <>
      <Sample name="Experiment and Variant: press to change the reader's bucket">
        <ExperimentProvider
          defaultExperiments={registered}
          activeExperiments={isAssigned ? assigned : new Map()}
        >
          <Experiment experimentName="tombol">
            <Variant bucket="biasa">
              <Button onClick={() => setAssigned(true)}>Biasa</Button>
            </Variant>
            <Variant bucket="mencolok">
              <Button variant="primary" onClick={() => setAssigned(false)}>
                Mencolok
              </Button>
            </Variant>
          </Experiment>
          <Bucket />
          <ExperimentConsumer>
            {({ experiments }) => <Text>{`ExperimentConsumer: ${experiments.get('tombol')}`}</Text>}
          </ExperimentConsumer>
        </ExperimentProvider>
      </Sample>
      <Sample name="FoldProvider">
        <FoldProvider position="below">
          <Position />
          <Fold />
        </FoldProvider>
      </Sample>
    </>
  )
}

/**
 * A component of its own, because a hook reads the provider above its component, and
 * `FirstExperiments` is itself above the provider. The same holds for `Fold`.
 */
function Bucket() {
  return <Text>{`useExperiment: ${useExperiment().experiments.get('tombol')}`}</Text>
}

function Fold() {
  return <Text>{`useFold: ${useFold().position}`}</Text>
}
