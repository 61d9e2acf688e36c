import type { ReactNode } from 'react'
import { Thumbnail } from '../controls/Thumbnail'
import { Text } from '../primitives/Text'
import type { TextFamily } from '../primitives/textTables'
import { useUikit } from '../primitives/UikitContext'
import { View } from '../primitives/View'
import { type ArtworkState, contentMap } from './artworkStates'

export interface ArtworkStateViewProps {
  type: ArtworkState
  size?: 'big' | (string & {})
  /** `title` and `description` replace the texts that `type` has in `contentMap`, unless they are empty. */
  title?: string
  description?: string
  family?: TextFamily
  qaTag?: string
  children?: ReactNode
}

/** An illustrated notice, shown where there is no content. */
export function ArtworkStateView({
  type,
  size,
  title,
  description,
  family,
  qaTag,
  children,
}: ArtworkStateViewProps) {
  const { getUrl } = useUikit()
  const content = contentMap[type]
  const heading = title || content.title
  const text = description || content.description
  return (
    <View
      flexDirection="column"
      flexAlignItems="center"
      flexJustifyContent="center"
      style={withinParent}
      qaTag={qaTag}
    >
      <Thumbnail
        src={getUrl(`assets/logos/${content.picture}`)}
        width={size === 'big' ? 400 : 200}
        aspectRatio={[1, 1]}
      />
      <View flexDirection="column" flexAlignItems="center" flexGap={12} style={withinParent}>
        {heading ? (
          <Text fontWeight="bold" textAlign="center" family={family} style={withinParent}>
            {heading}
          </Text>
        ) : null}
        {text ? (
          <Text textAlign="center" family={family} style={withinParent}>
            {text}
          </Text>
        ) : null}
      </View>
      {children}
    </View>
  )
}

/** In a browser a long word, such as a search term, would otherwise make the notice wider than its parent. */
const withinParent = { maxWidth: '100%' } as const
