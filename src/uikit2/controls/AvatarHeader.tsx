import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { Icon } from '../primitives/Icon'
import type { IconName } from '../primitives/icons'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { Avatar } from './Avatar'
import { Button, type ButtonProps } from './Button'
import { LabelLink } from './LabelLink'

const AvatarHeaderSizeMap = {
  large: {
    avatar: 'big',
    button: 'small',
    descriptionLines: undefined,
    linkText: 'small',
    align: 'flex-start',
    gap: 16,
  },
  medium: {
    avatar: 'medium',
    button: 'small',
    descriptionLines: 3,
    linkText: 'small',
    align: 'center',
    gap: 12,
  },
  small: {
    avatar: 'mini',
    button: 'x-small',
    descriptionLines: 2,
    linkText: 'micro',
    align: 'center',
    gap: 12,
  },
} as const

type AvatarHeaderSize = keyof typeof AvatarHeaderSizeMap

type PressHandler = (event: GestureResponderEvent) => void

interface LinkAction {
  to: string
  text: string
  onClick?: PressHandler
  openInNewTab?: boolean
}

interface ButtonAction {
  variant: ButtonProps['variant']
  text: string
  onClick?: PressHandler
  showLoader?: boolean
  loading?: boolean
}

type AvatarHeaderAction = LinkAction | ButtonAction

export interface AvatarHeaderProps {
  size: AvatarHeaderSize
  avatar: { imageUrl?: string | null; bordered?: boolean }
  content: { title: string; titleInfo?: string; description?: ReactNode; iconName?: IconName }
  /** Rendered above the name. */
  label?: ReactNode
  action?: AvatarHeaderAction
  appearance?: { actionPlacement?: 'left' | 'bottom' | (string & {}) }
  /** Makes the avatar and the texts a link. */
  navigate?: { to?: string; onClick?: PressHandler }
}

export function AvatarHeader({
  size,
  avatar,
  content,
  label,
  action,
  appearance,
  navigate,
}: AvatarHeaderProps) {
  const sizeStyle = AvatarHeaderSizeMap[size]
  const placement = appearance?.actionPlacement ?? 'left'
  const actionElement = action && (
    <Action action={action} size={size} atEnd={placement === 'left'} />
  )
  return (
    <View width="100%" flexDirection="row" flexAlignItems={sizeStyle.align} flexGap={sizeStyle.gap}>
      {wrapInLink(
        navigate,
        <Avatar
          size={sizeStyle.avatar}
          rounded
          imageUrl={avatar.imageUrl}
          bordered={avatar.bordered !== false}
        />,
        content.title,
      )}
      <View flexDirection="column" flexShrink={1}>
        {wrapInLink(
          navigate,
          <Texts content={content} label={label} descriptionLines={sizeStyle.descriptionLines} />,
        )}
        {placement === 'bottom' && actionElement}
      </View>
      {placement === 'left' && actionElement}
    </View>
  )
}

function wrapInLink(navigate: AvatarHeaderProps['navigate'], children: ReactNode, name?: string) {
  if (!navigate?.to) return children
  return (
    <LabelLink to={navigate.to} onClick={navigate.onClick} accessibilityLabel={name}>
      {children}
    </LabelLink>
  )
}

function Texts({
  content,
  label,
  descriptionLines,
}: Pick<AvatarHeaderProps, 'content' | 'label'> & { descriptionLines?: number }) {
  return (
    <View>
      {label && (
        <View flexDirection="row" flexWrap="wrap" flexGap={4}>
          {label}
        </View>
      )}
      <View flexDirection="row" flexAlignItems="center" flexGap={4}>
        <Text fontWeight="bold" numberOfLines={1} style={shrinking}>
          {content.title}
        </Text>
        {content.iconName && <Icon name={content.iconName} size="micro" />}
        {content.titleInfo && (
          <Text size="small" colorScheme="placeholder" whiteSpace="nowrap" style={fixed}>
            · {content.titleInfo}
          </Text>
        )}
      </View>
      {content.description && (
        <Text size="small" colorScheme="secondary" numberOfLines={descriptionLines}>
          {content.description}
        </Text>
      )}
    </View>
  )
}

function Action({
  action,
  size,
  atEnd,
}: {
  action: AvatarHeaderAction
  size: AvatarHeaderSize
  atEnd: boolean
}) {
  const { scheme } = useTheme()
  const sizeStyle = AvatarHeaderSizeMap[size]
  return (
    <View flexDirection="row" flexGrow={1} flexJustifyContent={atEnd ? 'flex-end' : 'flex-start'}>
      {'to' in action ? (
        <LabelLink to={action.to} onClick={action.onClick} openInNewTab={action.openInNewTab}>
          <Text color={scheme.link1} size={sizeStyle.linkText}>
            {action.text}
          </Text>
        </LabelLink>
      ) : (
        <ActionButton action={action} size={sizeStyle.button} />
      )}
    </View>
  )
}

function ActionButton({ action, size }: { action: ButtonAction; size: ButtonProps['size'] }) {
  const busy = action.showLoader && action.loading
  return (
    <Button
      size={size}
      variant={action.variant}
      onClick={action.onClick}
      leftIcon={busy ? { name: 'loader' } : undefined}
    >
      {busy ? '' : action.text}
    </Button>
  )
}

const shrinking = { flexShrink: 1 }
const fixed = { flexShrink: 0 }
