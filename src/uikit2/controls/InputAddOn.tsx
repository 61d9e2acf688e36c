import { isValidElement, type ReactNode } from 'react'
import { TouchMargin } from '@/uikit/core/primitives/TouchMargin'
import { Icon } from '../primitives/Icon'
import { isIconName } from '../primitives/icons'
import { Text } from '../primitives/Text'
import { BaseButton } from './BaseButton'

export interface AddOn {
  /** An icon's name, any other text, or an element. */
  content?: ReactNode
  action?: () => void
}

export function InputAddOn({ content, action }: AddOn) {
  const element = toElement(content)
  if (!element || !action) return element
  return (
    <BaseButton onClick={action}>
      {element}
      <TouchMargin x={12} y={12} />
    </BaseButton>
  )
}

function toElement(content: ReactNode) {
  if (isIconName(content)) return <Icon name={content} tintColor="secondary" />
  if (typeof content === 'string') return <Text colorScheme="secondary">{content}</Text>
  return isValidElement(content) ? content : null
}
