import { cloneElement, type ReactElement, type ReactNode } from 'react'

interface Props {
  /** The outermost element first. */
  around: ReactElement<{ children?: ReactNode }>[]
  children?: ReactNode
}

/** Nests the elements of `around` in each other, so that a long chain of providers stays readable. */
export const Nested = ({ around, children }: Props) =>
  around.reduceRight<ReactNode>((inner, element) => cloneElement(element, {}, inner), children)
