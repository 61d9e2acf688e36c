// A part of the document library that neither the app nor its editor uses.

import type { ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import type { EditingElement, EditingText } from '../editingNodes'
import type { DocumentEditor } from './types'

export interface ElementProps {
  element: EditingElement
  /** Props that the editor needs on the rendered element. */
  attributes?: { testID?: string }
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

interface LeafProps {
  leaf: EditingText
  attributes?: { testID?: string }
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

/** `next` calls the following renderers, with the same props. The fields of its argument override single props. */
export type Renderer<Props> = (
  props: Props,
  next: (extra?: Partial<Props>) => ReactNode,
) => ReactNode

export const composeRenderElement = (...renderers: Renderer<ElementProps>[]) =>
  composeRenderer(renderers, renderElement)

export const composeRenderLeaf = (...renderers: Renderer<LeafProps>[]) =>
  composeRenderer(renderers, renderLeaf)

const composeRenderer =
  <Props,>(
    renderers: readonly Renderer<Props>[],
    renderDefault: (props: Props, editor?: DocumentEditor) => ReactNode,
  ) =>
  (initialProps: Props, editor?: DocumentEditor): ReactNode => {
    const renderFrom = (index: number, props: Props): ReactNode =>
      index < renderers.length
        ? renderers[index](props, extra => renderFrom(index + 1, { ...props, ...extra }))
        : renderDefault(props, editor)
    return renderFrom(0, initialProps)
  }

/** Without an `editor` every element renders as a block, because only the editor knows which ones are inline. */
function renderElement(
  { element, attributes, style, children }: ElementProps,
  editor?: DocumentEditor,
) {
  if (editor?.isInline(element)) {
    return (
      <Text {...attributes} style={style}>
        {children}
      </Text>
    )
  }
  return (
    <View {...attributes} style={style as StyleProp<ViewStyle>}>
      {children}
    </View>
  )
}

const renderLeaf = ({ attributes, style, children }: LeafProps) => (
  <Text {...attributes} style={style}>
    {children}
  </Text>
)
