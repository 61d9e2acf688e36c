import type { ReactElement, ReactNode } from 'react'

/**
 * A document as the content API stores it. It was written outside this app, so any field can be missing or malformed.
 */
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

/** A node's fields. `get` returns undefined for a missing one. */
export interface DocumentData {
  get<Value = unknown>(name: string): Value | undefined
}

export interface DocumentNode {
  /** A number as a text, which increases in document order. */
  key: string
  object: 'block' | 'inline' | 'text'
  type?: string
  data: DocumentData
  nodes: DocumentNode[]
  leaves: DocumentLeaf[]
  /** The text of the node and of all nodes inside it. */
  readonly text: string
}

export interface DocumentValue {
  document: { nodes: DocumentNode[] }
}

export interface RenderedNodeProps {
  node: DocumentNode
  value: DocumentValue
  plugins: readonly RenderPlugin[]
}

/** A node's React element. Plugins and lists read the source node from its props. */
export type RenderedNode = ReactElement<RenderedNodeProps>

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
  children: RenderedNode[]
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
 * Plugins run in order. What a plugin returns is final, even null: only `next()` passes the node, mark or text to the
 * following ones.
 */
export interface RenderPlugin {
  renderNode?: Render<RenderNodeProps>
  renderMark?: Render<RenderMarkProps>
  renderText?: Render<RenderTextProps>
}
