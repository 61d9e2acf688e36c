import type { ReactNode } from 'react'
import type { RenderNodeProps, RenderPlugin } from '@/document/engine/types'
import { device } from '@/platform/device'
import { Text, View } from '@/uikit2'
import { isHiddenNode } from '../classic/isHiddenNode'
import { renderMark } from '../classic/renderMark'
import { flowTexts, isInText } from './flowTexts'
import { StoryText } from './StoryText'

/** Headings, paragraphs and marked words. */
export const textPluginV2: RenderPlugin = {
  renderNode(props, { value }, next) {
    const { attributes, node, children } = props
    switch (node.type) {
      case 'heading-large':
        if (isHiddenNode(value, node)) return null
        return <Heading {...props} size="display-medium" />
      case 'heading-medium':
        return <Heading {...props} size="extra-large" />
      case 'heading-minor-subtitle':
        return (
          <Heading {...props} size="large">
            {children}
            {needsEndSpace && <Text> </Text>}
          </Heading>
        )
      case 'typo':
        return node.object === 'inline' ? children : <StoryText>{children}</StoryText>
      case 'paragraph': {
        if (isHiddenNode(value, node)) return null
        if (children.every(isInText)) return <StoryText {...attributes}>{children}</StoryText>
        return <View {...attributes}>{flowTexts(children)}</View>
      }
      default:
        return next()
    }
  },
  renderMark,
}

/** From this version on Android cuts off the end of a bold line that just fits. */
const needsEndSpace = device.systemName === 'android' && device.apiLevel >= 35

interface HeadingProps extends Omit<RenderNodeProps, 'children'> {
  size: 'display-medium' | 'extra-large' | 'large'
  children: ReactNode
}

function Heading({ attributes, size, children }: HeadingProps) {
  return (
    <StoryText {...attributes} accessibilityRole="header" size={size} fontWeight="bold">
      {children}
    </StoryText>
  )
}
