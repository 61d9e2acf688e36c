import { type ComponentType, Fragment, type ReactNode } from 'react'
import { INLINES } from '@/document/ElementType'
import type { RenderedNode } from '@/document/engine/types'
import type { StoryTextProps } from './createStoryText'

export const isInText = ({ props: { node } }: RenderedNode) =>
  node.object === 'text' || INLINES.includes(node.type ?? '')

/**
 * Puts texts and the links between them into one text component, so that they share their lines. Blocks between them
 * stay separate.
 */
export function flowTexts(
  StoryText: ComponentType<StoryTextProps>,
  children: RenderedNode[],
  look?: StoryTextProps,
): ReactNode {
  const runs: RenderedNode[][] = []
  for (const child of children) {
    const last = runs.at(-1)
    if (last && isInText(last[0]) && isInText(child)) last.push(child)
    else runs.push([child])
  }
  return runs.map(run => {
    const [{ key, props }] = run
    if (!isInText(run[0])) return <Fragment key={key}>{run}</Fragment>
    // Documents have an empty text on both sides of a block.
    if (runs.length > 1 && run.every(child => !child.props.node.text)) return null
    return (
      <StoryText key={props.node.key} {...look}>
        {run}
      </StoryText>
    )
  })
}
