import { memo, type ReactNode } from 'react'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'
import { Thumbnail } from '../../media/Thumbnail'
import { type ArtworkStateType, contentMap } from './contentMap'

interface Props {
  type: ArtworkStateType | (string & {})
  /** `title` and `description` replace the texts of the state, unless they are empty. */
  title?: string
  description?: string
  size?: 'big' | (string & {})
  qaTag?: string
  children?: ReactNode
}

/** An illustrated notice, shown where there is no content. */
export const ArtworkStateView = memo(function ArtworkStateView(props: Props) {
  const { type, size, qaTag, children } = props
  const { toCDN } = useUikit()
  const content = contentMap[type as ArtworkStateType] ?? contentMap['error-page']
  const title = props.title || content.title
  const description = props.description || content.description
  const [edge, width] = size === 'big' ? [400, 500] : [200, 250]
  return (
    <View
      flexDirection="column"
      flexAlignItems="center"
      flexJustifyContent="center"
      style={withinParent}
      qaTag={qaTag || type}
    >
      <Thumbnail
        src={toCDN(content.image, 'good', width, null, 0, false, true)}
        variant="square"
        size={edge}
        backgroundColor="transparent"
      />
      {title ? (
        <View marginTop={10} style={withinParent}>
          <Text fontWeight="bold" textAlign="center">
            {title}
          </Text>
        </View>
      ) : null}
      {description ? (
        <View marginTop={10} style={withinParent}>
          <Text textAlign="center">{description}</Text>
        </View>
      ) : null}
      {children}
    </View>
  )
})

/** In a browser a long word, such as a web address, would otherwise make the notice wider than its parent. */
const withinParent = { maxWidth: '100%' } as const
