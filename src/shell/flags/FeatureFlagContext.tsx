import { type ComponentType, createContext, type ReactNode, use } from 'react'
import { FeatureFlag } from './FeatureFlag'
import type { FeatureFlagDevTools } from './FeatureFlagDevTools'

type FlagSet = FeatureFlag | FeatureFlagDevTools

/** Without a provider every flag is off. */
export const FeatureFlagContext = createContext<FlagSet>(new FeatureFlag('x'))

export const FeatureProvider = FeatureFlagContext.Provider
export const FeatureConsumer = FeatureFlagContext.Consumer
export const useFeature = () => use(FeatureFlagContext)

/** Passes the flags to the component as `ff`, unless it already has this prop. */
export function withFeature<Props extends { ff: FlagSet }>(Component: ComponentType<Props>) {
  function WithFeature(props: Omit<Props, 'ff'> & { ff?: FlagSet }) {
    return <Component {...({ ff: useFeature(), ...props } as unknown as Props)} />
  }
  return WithFeature
}

/** With `enabled` the children are rendered if the flag is on, with `disabled` if it is off. */
export function Feature({
  name,
  enabled,
  disabled,
  children,
}: {
  name: string
  enabled?: boolean
  disabled?: boolean
  children?: ReactNode
}) {
  const isActive = useFeature().isActive(name)
  return (isActive ? enabled : disabled) ? children : null
}
