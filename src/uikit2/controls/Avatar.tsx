import { Image } from '../primitives/Image'
import { useUikit } from '../primitives/UikitContext'
import { View } from '../primitives/View'

const AvatarSizeMap = {
  micro: { edge: 16, square: 4 },
  mini: { edge: 24, square: 6 },
  small: { edge: 32, square: 6 },
  medium: { edge: 48, square: 6 },
  big: { edge: 64, square: 6 },
  'extra-big': { edge: 80, square: 6 },
}

type AvatarSize = keyof typeof AvatarSizeMap

export interface AvatarProps {
  imageUrl?: string | null
  size?: AvatarSize
  /** Renders a circle instead of a square. */
  rounded?: boolean
  bordered?: boolean
}

export function Avatar({
  imageUrl,
  size = 'medium',
  rounded = false,
  bordered = true,
}: AvatarProps) {
  const { toCDN } = useUikit()
  const { edge, square } = AvatarSizeMap[size]
  return (
    <View
      width={edge}
      height={edge}
      flexShrink={0}
      flexAlignItems="center"
      flexJustifyContent="center"
      backgroundColorScheme="primary"
      borderRadius={rounded ? edge / 2 : square}
      borderWidth={bordered ? 1 : undefined}
      borderColor={bordered ? 'gray10' : undefined}
    >
      <Image
        width="100%"
        height="100%"
        objectFit="contain"
        background={toCDN(imageUrl, 'best', edge * 3, [1, 1])}
      />
    </View>
  )
}
