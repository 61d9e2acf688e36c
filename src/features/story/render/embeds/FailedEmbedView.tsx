import { BaseButton, Text, View } from '@/uikit2'
import { getUrlDomain } from './getUrlDomain'

interface Props {
  url: string
  width: number
  onClick?: () => void
}

/** A link to the page of an embed that can't be shown. */
export function FailedEmbedView({ url, width, onClick }: Props) {
  return (
    <BaseButton onClick={onClick}>
      <View
        bordered
        width={width}
        maxWidth="100%"
        minHeight={150}
        padding={20}
        flexGap={8}
        flexAlignItems="center"
        flexJustifyContent="center"
      >
        <Text colorScheme="secondary" textAlign="center">
          {getUrlDomain(url)}
        </Text>
        <Text colorScheme="secondary" textAlign="center">
          Embed Failed, <Text underline>click here</Text> to visit the page.
        </Text>
      </View>
    </BaseButton>
  )
}
