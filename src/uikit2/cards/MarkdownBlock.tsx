import type { ReactNode } from 'react'
import { Separator } from '../controls/Separator'
import { colors } from '../primitives/colors'
import { Text } from '../primitives/Text'
import { fontSizeMap, type TextFamily, type TextSize } from '../primitives/textTables'
import { View } from '../primitives/View'
import type { MarkdownNode } from '../utils/parseMarkdown'
import { MarkdownInline } from './MarkdownInline'

const headingSizes: Record<string, TextSize> = {
  h1: 'display-medium',
  h2: 'display-small',
  h3: 'extra-large',
  h4: 'large',
  h5: 'regular',
  h6: 'small',
}

interface MarkdownBlockProps {
  node: MarkdownNode
  family: TextFamily
}

export function MarkdownBlock({ node, family }: MarkdownBlockProps): ReactNode {
  const { kind, token, children } = node
  const blocks = children.map((child, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text have no id
    <MarkdownBlock key={index} node={child} family={family} />
  ))
  switch (kind) {
    case 'heading':
      return (
        <View width="100%" marginBottom={16}>
          <MarkdownInline
            nodes={children}
            textProps={{
              family,
              size: headingSizes[token.tag] ?? 'extra-large',
              fontWeight: 'bold',
            }}
          />
        </View>
      )
    case 'paragraph':
      return (
        <View width="100%" marginBottom={token.hidden ? 0 : 8}>
          <MarkdownInline nodes={children} textProps={{ family }} />
        </View>
      )
    case 'bullet_list':
    case 'ordered_list':
      return <List node={node} family={family} />
    case 'list_item':
      return (
        <View flex={1} flexDirection="column">
          {blocks}
        </View>
      )
    case 'blockquote':
      return (
        <View paddingLeft={12} marginBottom={8} style={quoteStyle}>
          {blocks}
        </View>
      )
    case 'fence':
    case 'code_block':
      return (
        <View width="100%" marginBottom={8} padding={12} backgroundColorScheme="secondary">
          <Text family={family}>{token.content.trimEnd()}</Text>
        </View>
      )
    case 'hr':
      return (
        <View marginY={8}>
          <Separator size="hairline" />
        </View>
      )
    // Raw HTML isn't rendered.
    default:
      return null
  }
}

function List({ node, family }: MarkdownBlockProps) {
  const isOrdered = node.kind === 'ordered_list'
  const start = Number(node.token.attrGet('start') ?? 1)
  return (
    <View width="100%" marginBottom={12}>
      {node.children.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the items of a text have no id
        <View key={index} width="100%" flexDirection="row" flexJustifyContent="space-around">
          <View minWidth={markerWidth(isOrdered ? String(node.children.length).length : 1)}>
            <Text family={family}>{isOrdered ? `${start + index}.` : '•'}</Text>
          </View>
          <MarkdownBlock node={item} family={family} />
        </View>
      ))}
    </View>
  )
}

/** The width of a list number with this many digits and a point. */
function markerWidth(digits: number) {
  return fontSizeMap.regular * 0.7 * (digits + 0.5)
}

const quoteStyle = { borderLeftWidth: 3, borderLeftColor: colors.gray20 }
