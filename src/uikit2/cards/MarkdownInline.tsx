import type { ReactNode } from 'react'
import { toAppPath } from '@/core/resolveAddress'
import { LabelLink } from '../controls/LabelLink'
import { Image } from '../primitives/Image'
import { Text, type TextProps } from '../primitives/Text'
import type { MarkdownNode } from '../utils/parseMarkdown'

/** How the texts of a block look. The kit's texts don't take it from the text around them. */
export type MarkdownLook = Pick<TextProps, 'family' | 'size' | 'fontWeight' | 'italic' | 'color'>

/**
 * The runs of one block: texts and links flow together in one text, pictures stand between them.
 */
export function MarkdownInline({ nodes, look }: { nodes: MarkdownNode[]; look: MarkdownLook }) {
  return groupRuns(nodes).map((run, index) =>
    isPicture(run[0]) ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text have no other identity
      <Picture key={index} node={run[0]} />
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text have no other identity
      <Text key={index} {...look}>
        {run.map((node, position) => renderRun(node, look, position))}
      </Text>
    ),
  )
}

function renderRun(node: MarkdownNode, look: MarkdownLook, key: number): ReactNode {
  const withLook = (more?: TextProps) => {
    const changed = { ...look, ...more }
    return (
      <Text key={key} {...changed}>
        {node.children.map((child, position) => renderRun(child, changed, position))}
      </Text>
    )
  }
  switch (node.kind) {
    case 'text':
    case 'code_inline':
      return node.token.content
    case 'softbreak':
    case 'hardbreak':
      return '\n'
    case 'strong':
      return withLook({ fontWeight: look.fontWeight ?? 'medium' })
    case 'em':
      return withLook({ italic: true })
    case 's':
      return withLook({ lineThrough: true })
    case 'link': {
      const to = toAppPath(node.token.attrGet('href'))
      if (!to) return withLook()
      return (
        <LabelLink key={key} to={to}>
          {withLook({ color: 'cyan60' })}
        </LabelLink>
      )
    }
    // Raw HTML draws nothing.
    default:
      return null
  }
}

function Picture({ node }: { node: MarkdownNode }) {
  const image = node.kind === 'image' ? node : node.children[0]
  const source = image.token.attrGet('src') ?? ''
  if (!/^https?:/i.test(source)) return null
  const picture = <Image background={source} width="100%" />
  const to = node.kind === 'link' ? toAppPath(node.token.attrGet('href')) : undefined
  return to ? <LabelLink to={to}>{picture}</LabelLink> : picture
}

function isPicture({ kind, children }: MarkdownNode): boolean {
  return kind === 'image' || (kind === 'link' && children.length === 1 && isPicture(children[0]))
}

function groupRuns(nodes: MarkdownNode[]): MarkdownNode[][] {
  const runs: MarkdownNode[][] = []
  for (const node of nodes) {
    const last = runs.at(-1)
    if (last && !isPicture(node) && !isPicture(last[0])) last.push(node)
    else runs.push([node])
  }
  return runs
}
