import type { ElementType } from 'react'

/** Whether a prop is passed on to `target`: always to a component, never to an HTML element such as "div". */
export function shouldForwardProp(_property: string, target: ElementType): boolean {
  return typeof target !== 'string'
}
