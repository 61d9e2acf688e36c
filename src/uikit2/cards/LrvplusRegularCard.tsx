import type { GestureResponderEvent } from 'react-native'
import { Badge } from '../controls/Badge'
import { LabelLink } from '../controls/LabelLink'
import { Thumbnail } from '../controls/Thumbnail'
import { Icon } from '../primitives/Icon'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'

export interface LrvplusRegularCardProps {
  imageUrl?: string | null
  title?: string | null
  /** The accessibility label of a card without a title. */
  label?: string | null
  to?: string
  onClick?: (event: GestureResponderEvent) => void
  configs?: ReadonlySet<'PLACEHOLDER' | 'PINNED'>
}

/** A premium collection in a grid or a carousel. */
export function LrvplusRegularCard({
  imageUrl,
  title,
  label,
  to,
  onClick,
  configs,
}: LrvplusRegularCardProps) {
  const placeholder = configs?.has('PLACEHOLDER') ?? false
  const pinned = configs?.has('PINNED') ?? false
  return (
    <LabelLink to={to} onClick={onClick} accessibilityLabel={title || label || undefined}>
      <View width="100%" flexDirection="column">
        <View position="relative" backgroundColorScheme="placeholder">
          <Thumbnail
            src={placeholder ? 'placeholder.jpg' : imageUrl}
            imageQuality="best"
            aspectRatio={[5, 7]}
          />
          {pinned && <PinMark />}
        </View>
        {title ? (
          <View flexDirection="column" flexGap={8} marginTop={8}>
            {pinned && !placeholder && <Badge color="red">Baru</Badge>}
            <Text size="extra-large" fontWeight="bold" family="serif" placeholder={placeholder}>
              {placeholder ? 'Sedang Memuat' : title}
            </Text>
          </View>
        ) : null}
      </View>
    </LabelLink>
  )
}

function PinMark() {
  return (
    <View
      position="absolute"
      top={8}
      right={8}
      minWidth={32}
      minHeight={32}
      borderRadius={32}
      opacity={80}
      backgroundColor="black"
      flexAlignItems="center"
      flexJustifyContent="center"
    >
      <Icon name="pinned-fill" tintColor="white" size="small" />
    </View>
  )
}
