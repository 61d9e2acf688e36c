// biome-ignore-all lint/correctness/noComponentHookFactories: each kit calls this function once, when it is loaded
import {
  Children,
  cloneElement,
  createContext,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useContext,
  useMemo,
} from 'react'

/** Maps the name of each experiment to a bucket. */
export type ExperimentSet = Map<string, string>

interface ExperimentContextValue {
  experiments: ExperimentSet
  /** Whether the reader's buckets are still being fetched. */
  loading: boolean
  called: boolean
}

interface ExperimentProviderProps {
  /** Every registered experiment with its default bucket. */
  defaultExperiments: ExperimentSet
  activeExperiments: ExperimentSet
  overrideExperiments?: ExperimentSet
  loadingABTestBucket?: boolean
  called?: boolean
  children?: ReactNode
}

interface ExperimentProps {
  experimentName: string
  placeholder?: ReactNode
  children?: ReactNode
}

interface VariantProps {
  experimentName?: string
  bucket: string
  children?: ReactNode
}

/** The context and the components for the experiments of one kit. */
export function createExperimentContext() {
  const ExperimentContext = createContext<ExperimentContextValue>({
    experiments: new Map(),
    loading: false,
    called: false,
  })
  const useExperiment = () => useContext(ExperimentContext)

  function ExperimentProvider(props: ExperimentProviderProps) {
    const { defaultExperiments, activeExperiments, overrideExperiments, children } = props
    const experiments = useMemo(
      () => mergeExperiments(defaultExperiments, activeExperiments, overrideExperiments),
      [defaultExperiments, activeExperiments, overrideExperiments],
    )
    const loading = Boolean(props.loadingABTestBucket)
    const called = Boolean(props.called)
    return (
      <ExperimentContext value={{ experiments, loading, called }}>{children}</ExperimentContext>
    )
  }

  /** Renders the `Variant` for the reader's bucket. Every `Variant` must be a direct child, to get `experimentName`. */
  function Experiment({ experimentName, placeholder, children }: ExperimentProps) {
    const { loading } = useExperiment()
    if (loading && placeholder) return placeholder
    return Children.map(children, child =>
      isValidElement(child)
        ? cloneElement(child as ReactElement<VariantProps>, { experimentName })
        : child,
    )
  }

  function Variant({ experimentName, bucket, children }: VariantProps) {
    const { experiments } = useExperiment()
    return experimentName && experiments.get(experimentName) === bucket ? children : null
  }

  return {
    ExperimentProvider,
    ExperimentConsumer: ExperimentContext.Consumer,
    useExperiment,
    Experiment,
    Variant,
  }
}

/** Merges the sets. A later one overrides an earlier one, and experiments that aren't registered are ignored. */
function mergeExperiments(
  registered: ExperimentSet,
  ...sets: (ExperimentSet | undefined)[]
): ExperimentSet {
  const known = sets.flatMap(set => [...(set ?? [])]).filter(([name]) => registered.has(name))
  return new Map([...registered, ...known])
}
