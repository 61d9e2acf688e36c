// Neither the app nor its editor uses this: it completes the document library.

import type { ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import type { EditingElement, EditingText } from '../editingForm'
import type { DocumentEditor } from './types'

export interface ElementProps {
  element: EditingElement
  /** What the editor asks to be put on the drawn element. */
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

/** Calling `next` draws with the rest of the chain, with the given properties over the current ones. */
export type Renderer<Props> = (
  props: Props,
  next: (extra?: Partial<Props>) => ReactNode,
) => ReactNode

export const composeRenderElement = (...renderers: Renderer<ElementProps>[]) =>
  composeRenderer(renderers, drawElement)

export const composeRenderLeaf = (...renderers: Renderer<LeafProps>[]) =>
  composeRenderer(renderers, drawLeaf)

const composeRenderer =
  <Props,>(
    renderers: readonly Renderer<Props>[],
    drawDefault: (props: Props, editor?: DocumentEditor) => ReactNode,
  ) =>
  (given: Props, editor?: DocumentEditor): ReactNode => {
    const draw = (index: number, props: Props): ReactNode =>
      index < renderers.length
        ? renderers[index](props, extra => draw(index + 1, { ...props, ...extra }))
        : drawDefault(props, editor)
    return draw(0, given)
  }

/** Only an editor knows which elements stand inside a text. */
function drawElement(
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

const drawLeaf = ({ attributes, style, children }: LeafProps) => (
  <Text {...attributes} style={style}>
    {children}
  </Text>
)
