import { type ComponentType, createContext, type ReactNode, useContext } from 'react'
import { hoistStatics } from './utils/hoistStatics'

interface Fold {
  position: string
}

/** Whether a component is rendered above or below the fold. */
export const FoldContext = createContext<Fold>({ position: 'above' })

/** Not used by the app itself. */
export const FoldConsumer = FoldContext.Consumer

export function FoldProvider({ position, children }: Fold & { children?: ReactNode }) {
  return <FoldContext value={{ position }}>{children}</FoldContext>
}

export const useFold = () => useContext(FoldContext)

export function withFold<Props extends { fold: Fold }>(Component: ComponentType<Props>) {
  function WithFold(props: Omit<Props, 'fold'>) {
    return <Component {...(props as Props)} fold={useFold()} />
  }
  return hoistStatics(WithFold, Component)
}
