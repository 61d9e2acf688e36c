import { cloneElement, isValidElement, memo, type ReactElement, type ReactNode } from 'react'
import { Text as NativeText, type TextStyle } from 'react-native'
import { Badge } from '../../controls/badges/Badge'
import { LabelLink, type LabelLinkProps } from '../../core/primitives/LabelLink'
import { Text, type TextProps } from '../../core/primitives/Text'
import { TextBox } from '../../core/primitives/TextBox'
import { View, type ViewProps } from '../../core/primitives/View'

export interface AvatarHeaderProps {
  image?: ReactElement<{ badge?: ReactNode }> | null | false
  name?: ReactNode
  /** Rendered above the name. A text is shown as a badge. */
  label?: ReactNode
  description?: ReactNode
  /** The items of an array are separated by dots. */
  info?: ReactNode | ReactNode[]
  /** Rendered at the end of the row, such as a follow button. */
  action?: ReactNode
  badge?: ReactNode
  /** Without a position the badge isn't shown. */
  badgePosition?: 'on-avatar' | 'after-name'
  /** The path that the avatar and the name open. */
  to?: string | null
  onNavigateTo?: LabelLinkProps['onClick']
  avatarPaddingRight?: number
  nameSingleLine?: boolean
  infoSingleLine?: boolean
  alignContentToCenter?: boolean
  avatarOnRight?: boolean
  contentStyle?: ViewProps
  qaTag?: string
}

/** A user or publisher: an avatar beside the name and other details. */
export const AvatarHeader = memo(function AvatarHeader(props: AvatarHeaderProps) {
  const { image, name, label, description, info, action, badge, badgePosition } = props
  const align = props.alignContentToCenter ? 'center' : 'flex-start'
  const isBadgeAfterName = badgePosition === 'after-name' && badge
  // If the name may wrap, the badge is rendered inside the name's `Text`, so that it follows the last word.
  const isBadgeInText = isBadgeAfterName && !props.nameSingleLine && isValidElement<TextProps>(name)
  // Without `to` these links are disabled, so that they don't take the press from a link that the caller has put around
  // the whole `AvatarHeader`.
  const link = { to: props.to, onClick: props.onNavigateTo, disabled: !props.to }
  return (
    <View
      width="100%"
      flexDirection={props.avatarOnRight ? 'row-reverse' : 'row'}
      flexAlignItems={align}
      qaTag={props.qaTag}
    >
      {image && (
        <View paddingRight={props.avatarPaddingRight || 12}>
          <LabelLink {...link}>
            {cloneElement(image, { badge: badgePosition === 'on-avatar' ? badge : undefined })}
          </LabelLink>
        </View>
      )}
      <View flex={1} paddingRight={8} flexDirection="column" {...props.contentStyle}>
        {label && (
          <View flexDirection="row">
            {typeof label === 'string' ? (
              <Badge size="xs" backgroundColor="orange" color="white" text={label} />
            ) : (
              label
            )}
          </View>
        )}
        <View flexDirection="row" flexAlignItems="center">
          <View flexShrink={1} flexDirection="row">
            <LabelLink {...link} style={{ flexShrink: 1 }}>
              <TextBox clamp={props.nameSingleLine ? 1 : undefined}>
                {isBadgeInText
                  ? cloneElement(name, {}, name.props.children, <BadgeInText>{badge}</BadgeInText>)
                  : name}
              </TextBox>
            </LabelLink>
          </View>
          {!isBadgeInText && isBadgeAfterName}
        </View>
        {description}
        {info && (
          <TextBox clamp={props.infoSingleLine ? 1 : undefined}>
            {Array.isArray(info) ? joinWithDots(info) : info}
          </TextBox>
        )}
      </View>
      {action && (
        <View
          flexDirection="row"
          flexJustifyContent="flex-end"
          flexAlignItems={align}
          paddingLeft={8}
        >
          {action}
        </View>
      )}
    </View>
  )
})

/** Stays on the same line as the last word of the name. Otherwise the badge could be alone on the next line. */
const BadgeInText = ({ children }: { children: ReactNode }) => (
  <NativeText style={unbroken}>
    {NO_BREAK}
    {children}
  </NativeText>
)

/** An invisible character at which no line ends. In a browser that needs the style, too, because an icon follows. */
const NO_BREAK = '\uFEFF'
const unbroken: TextStyle & { whiteSpace: string } = { whiteSpace: 'nowrap' }

function joinWithDots(items: ReactNode[]) {
  const shown = items.filter(Boolean)
  return (
    <Text size={getTextSize(shown[0])}>
      {shown.map((item, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the items have no id
        <Text key={position} size={getTextSize(item)}>
          {position > 0 && '\u00A0·\u00A0'}
          {item}
        </Text>
      ))}
    </Text>
  )
}

const getTextSize = (item: ReactNode) =>
  isValidElement<TextProps>(item) ? item.props.size : undefined
