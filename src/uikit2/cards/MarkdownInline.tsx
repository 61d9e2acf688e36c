import type { ReactNode } from 'react'
import { toAppPath } from '@/core/resolveAddress'
import { LabelLink } from '../controls/LabelLink'
import { Image } from '../primitives/Image'
import { Text, type TextProps } from '../primitives/Text'
import type { MarkdownNode } from '../utils/parseMarkdown'

/** The style props of a block's texts. Each nested text gets them, because the kit's `Text` doesn't inherit them. */
export type InlineTextProps = Pick<TextProps, 'family' | 'size' | 'fontWeight' | 'italic' | 'color'>

/** The inline content of a block. Texts and links are joined in one `Text`, pictures are rendered between these. */
export function MarkdownInline({
  nodes,
  textProps,
}: {
  nodes: MarkdownNode[]
  textProps: InlineTextProps
}) {
  return groupRuns(nodes).map((run, index) =>
    isPicture(run[0]) ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text have no id
      <Picture key={index} node={run[0]} />
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text have no id
      <Text key={index} {...textProps}>
        {run.map((node, position) => renderRun(node, textProps, position))}
      </Text>
    ),
  )
}

function renderRun(node: MarkdownNode, textProps: InlineTextProps, key: number): ReactNode {
  const renderWith = (more?: TextProps) => {
    const ownProps = { ...textProps, ...more }
    return (
      <Text key={key} {...ownProps}>
        {node.children.map((child, position) => renderRun(child, ownProps, position))}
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
      return renderWith({ fontWeight: textProps.fontWeight ?? 'medium' })
    case 'em':
      return renderWith({ italic: true })
    case 's':
      return renderWith({ lineThrough: true })
    case 'link': {
      const to = toAppPath(node.token.attrGet('href'))
      if (!to) return renderWith()
      return (
        <LabelLink key={key} to={to}>
          {renderWith({ color: 'cyan60' })}
        </LabelLink>
      )
    }
    // Raw HTML isn't rendered.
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
