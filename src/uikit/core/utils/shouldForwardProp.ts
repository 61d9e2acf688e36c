import type { ElementType } from 'react'

/** Components take every prop. Only an element of a web page would need a selection. */
export function shouldForwardProp(_property: string, target: ElementType): boolean {
  return typeof target !== 'string'
}
