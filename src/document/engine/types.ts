import type { ReactElement, ReactNode } from 'react'

/** A document as the content API keeps it. Whatever it holds was written outside this app. */
export interface StoredDocument {
  document?: { nodes?: StoredNode[] }
}

export interface StoredNode {
  object?: string
  type?: string
  data?: Record<string, unknown>
  nodes?: StoredNode[]
  text?: string
  leaves?: StoredLeaf[]
}

interface StoredLeaf {
  object?: string
  text?: string
  marks?: { object?: string; type?: string }[]
}

export interface DocumentLeaf {
  text: string
  marks: { type: string }[]
}

/** A node's fields. An absent field reads as nothing. */
export interface DocumentData {
  get<Value = unknown>(name: string): Value | undefined
}

export interface DocumentNode {
  /** A decimal number that rises in document order. */
  key: string
  object: 'block' | 'inline' | 'text'
  type?: string
  data: DocumentData
  nodes: DocumentNode[]
  leaves: DocumentLeaf[]
  /** All text of the node and of everything in it. */
  readonly text: string
}

export interface DocumentValue {
  document: { nodes: DocumentNode[] }
}

export interface DrawnNodeProps {
  node: DocumentNode
  value: DocumentValue
  plugins: readonly RenderPlugin[]
}

/** A node's drawing. It keeps its source node, which plugins and lists read from its props. */
export type DrawnNode = ReactElement<DrawnNodeProps>

export interface RenderAttributes {
  testID?: string
}

export interface RenderEditor {
  value: DocumentValue
}

type Render<Props> = (props: Props, editor: RenderEditor, next: () => ReactNode) => ReactNode

export interface RenderNodeProps {
  attributes: RenderAttributes
  node: DocumentNode
  children: DrawnNode[]
}

interface RenderMarkProps {
  attributes: RenderAttributes
  mark: { type: string }
  children: ReactNode
}

interface RenderTextProps {
  attributes: RenderAttributes
  node: DocumentNode
  children: ReactNode
}

/**
 * Plugins are asked in order. What one answers stands, also nothing: only `next()` hands the node,
 * mark or text on.
 */
export interface RenderPlugin {
  renderNode?: Render<RenderNodeProps>
  renderMark?: Render<RenderMarkProps>
  renderText?: Render<RenderTextProps>
}
