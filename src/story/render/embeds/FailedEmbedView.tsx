/*
 * Draws a bordered box in place of an embed, which opens the address on the browser page when
 * pressed.
 */
import { BaseButton, Text, View } from '@/uikit2'
import type { EmbedMetaData } from './requestEmbedMetaData'

interface Props {
  url: string
  width: number
  metaData?: EmbedMetaData
}

/** Leads to what can't be shown in place. */
export function FailedEmbedView({ url, width, metaData }: Props) {
  // Encoding keeps any ? and & of the address inside the one url parameter. Without a title the
  // host is shown: split at slashes, a full address has its scheme at 0, nothing at 1 and the host
  // at 2. An address with fewer pieces is shown whole.
  return (
    <BaseButton to={`/browser?url=${encodeURIComponent(url)}`}>
      <View
        bordered
        width={width}
        minHeight={150}
        padding={20}
        flexGap={8}
        flexAlignItems="center"
        flexJustifyContent="center"
      >
        <Text colorScheme="secondary" textAlign="center">
          {metaData?.meta?.title ?? url.split('/')[2] ?? url}
        </Text>
        <Text colorScheme="secondary" textAlign="center" numberOfLines={1}>
          Embed Failed, <Text underline>click here</Text> to visit the page.
        </Text>
      </View>
    </BaseButton>
  )
}
