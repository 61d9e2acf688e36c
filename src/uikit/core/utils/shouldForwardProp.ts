import type { ElementType } from 'react'

/** All props are passed to components. Only HTML elements would need a filter. */
export function shouldForwardProp(_property: string, target: ElementType): boolean {
  return typeof target !== 'string'
}
