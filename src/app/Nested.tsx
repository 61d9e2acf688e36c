import { cloneElement, type ReactElement, type ReactNode } from 'react'

interface Props {
  /** Outermost first. */
  around: ReactElement<{ children?: ReactNode }>[]
  children?: ReactNode
}

/** Puts every element around all that follow it, which keeps a long chain of providers readable. */
export const Nested = ({ around, children }: Props) =>
  around.reduceRight<ReactNode>((inner, element) => cloneElement(element, {}, inner), children)
