import { Fragment, type ReactNode } from 'react'
import { NodeBoundary } from './NodeBoundary'
import type {
  DocumentNode,
  DocumentValue,
  DrawnNode,
  DrawnNodeProps,
  RenderEditor,
  RenderPlugin,
} from './types'

/**
 * One drawing per top-level node, in order. A drawing asks the plugins only when it appears on the
 * screen, so a long story costs no more at the start than a short one.
 */
export function renderDocument(
  value: DocumentValue,
  plugins: readonly RenderPlugin[],
): DrawnNode[] {
  return value.document.nodes.map(node => (
    <BlockDrawing key={node.key} node={node} value={value} plugins={plugins} />
  ))
}

const BlockDrawing = (props: DrawnNodeProps) => (
  <NodeBoundary type={props.node.type}>
    <NodeDrawing
      {...props}
      node={props.node.object === 'text' ? inParagraph(props.node) : props.node}
    />
  </NodeBoundary>
)

const inParagraph = (text: DocumentNode): DocumentNode => ({
  ...text,
  object: 'block',
  type: 'paragraph',
  nodes: [text],
})

function NodeDrawing({ node, value, plugins }: DrawnNodeProps) {
  const editor: RenderEditor = { value }
  if (node.object === 'text') return drawText(node, editor, plugins)
  const children = node.nodes.map(child => (
    <NodeDrawing key={child.key} node={child} value={value} plugins={plugins} />
  ))
  return ask(
    plugins.map(plugin => plugin.renderNode),
    // A phone shows no words outside a `Text`, and only the plugins know which one to use.
    { attributes: {}, node: node.type ? node : { ...node, type: 'paragraph' }, children },
    editor,
    children,
  )
}

function drawText(node: DocumentNode, editor: RenderEditor, plugins: readonly RenderPlugin[]) {
  const runs = node.leaves.map((leaf, index) => {
    const drawn = leaf.marks.reduce<ReactNode>(
      (children, mark) =>
        ask(
          plugins.map(plugin => plugin.renderMark),
          { attributes: {}, mark, children },
          editor,
          children,
        ),
      leaf.text,
    )
    // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text never change places
    return leaf.marks.length > 0 ? <Fragment key={index}>{drawn}</Fragment> : drawn
  })
  return ask(
    plugins.map(plugin => plugin.renderText),
    { attributes: {}, node, children: runs },
    editor,
    runs,
  )
}

/** Asks the renderers in order; the drawing that is left when all pass on is the content itself. */
function ask<Props>(
  renderers: (
    | ((props: Props, editor: RenderEditor, next: () => ReactNode) => ReactNode)
    | undefined
  )[],
  props: Props,
  editor: RenderEditor,
  content: ReactNode,
): ReactNode {
  const askFrom = (index: number): ReactNode => {
    const position = renderers.findIndex((renderer, at) => at >= index && renderer)
    const renderer = renderers[position]
    return renderer ? renderer(props, editor, () => askFrom(position + 1)) : content
  }
  return askFrom(0) ?? null
}
