import { Fragment, type ReactNode } from 'react'
import { NodeBoundary } from './NodeBoundary'
import type {
  DocumentNode,
  DocumentValue,
  RenderEditor,
  RenderedNode,
  RenderedNodeProps,
  RenderPlugin,
} from './types'

/**
 * One React element for each top-level node, in order. The plugins run only when such an element renders, so in a
 * virtualized list a long story opens as fast as a short one.
 */
export function renderDocument(
  value: DocumentValue,
  plugins: readonly RenderPlugin[],
): RenderedNode[] {
  return value.document.nodes.map(node => (
    <TopLevelNodeView key={node.key} node={node} value={value} plugins={plugins} />
  ))
}

const TopLevelNodeView = (props: RenderedNodeProps) => (
  <NodeBoundary type={props.node.type}>
    <NodeView
      {...props}
      node={props.node.object === 'text' ? wrapInParagraph(props.node) : props.node}
    />
  </NodeBoundary>
)

const wrapInParagraph = (text: DocumentNode): DocumentNode => ({
  ...text,
  object: 'block',
  type: 'paragraph',
  nodes: [text],
})

function NodeView({ node, value, plugins }: RenderedNodeProps) {
  const editor: RenderEditor = { value }
  if (node.object === 'text') return renderText(node, editor, plugins)
  const children = node.nodes.map(child => (
    <NodeView key={child.key} node={child} value={value} plugins={plugins} />
  ))
  return runRenderers(
    plugins.map(plugin => plugin.renderNode),
    // A node without a type becomes a paragraph: React Native shows no text outside a `Text`,
    // and only plugins render one.
    { attributes: {}, node: node.type ? node : { ...node, type: 'paragraph' }, children },
    editor,
    children,
  )
}

function renderText(node: DocumentNode, editor: RenderEditor, plugins: readonly RenderPlugin[]) {
  const runs = node.leaves.map((leaf, index) => {
    const marked = leaf.marks.reduce<ReactNode>(
      (children, mark) =>
        runRenderers(
          plugins.map(plugin => plugin.renderMark),
          { attributes: {}, mark, children },
          editor,
          children,
        ),
      leaf.text,
    )
    // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text never change places
    return leaf.marks.length > 0 ? <Fragment key={index}>{marked}</Fragment> : marked
  })
  return runRenderers(
    plugins.map(plugin => plugin.renderText),
    { attributes: {}, node, children: runs },
    editor,
    runs,
  )
}

/** Calls the renderers in order. If all of them call `next`, the result is the content itself. */
function runRenderers<Props>(
  renderers: (
    | ((props: Props, editor: RenderEditor, next: () => ReactNode) => ReactNode)
    | undefined
  )[],
  props: Props,
  editor: RenderEditor,
  content: ReactNode,
): ReactNode {
  const runFrom = (index: number): ReactNode => {
    const position = renderers.findIndex((renderer, at) => at >= index && renderer)
    const renderer = renderers[position]
    return renderer ? renderer(props, editor, () => runFrom(position + 1)) : content
  }
  return runFrom(0) ?? null
}
