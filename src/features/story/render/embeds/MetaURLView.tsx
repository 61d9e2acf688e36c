import { BaseButton, Image, Text, View } from '@/uikit2'
import type { EmbedMetaData } from './readEmbedMetaData'

interface Props {
  width: number
  metaData: EmbedMetaData
  onClick: () => void
}

/** The title, description and picture of a page that can't be embedded. */
export function MetaURLView({ width, metaData, onClick }: Props) {
  const { title, description, site, thumbnail, icon } = metaData
  return (
    <BaseButton onClick={onClick}>
      <View bordered width={width} maxWidth="100%">
        {thumbnail && <Image background={thumbnail} width="100%" aspectRatio={[2, 1]} />}
        <View padding={12} flexGap={4}>
          {title && (
            <Text family="serif" fontWeight="bold" numberOfLines={1}>
              {title}
            </Text>
          )}
          {description && (
            <Text family="serif" size="micro" colorScheme="secondary" numberOfLines={2}>
              {description}
            </Text>
          )}
          {(icon || site) && (
            <View flexDirection="row" flexAlignItems="center" flexGap={4} marginTop={4}>
              {icon && <Image background={icon} width={12} height={12} />}
              <Text family="serif" size="micro" colorScheme="secondary" numberOfLines={1}>
                {site || title}
              </Text>
            </View>
          )}
        </View>
      </View>
    </BaseButton>
  )
}
