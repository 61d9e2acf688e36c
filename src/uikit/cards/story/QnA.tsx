import { Button } from '../../controls/buttons/Button'
import { Separator } from '../../core/primitives/Separator'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { Thumbnail } from '../../media/Thumbnail'

interface Props {
  cover: string
  title: string
  handler?: { onClickSubmitComment?: () => void; onClickViewComment?: () => void }
}

/** A question to the readers, who reply in the comments. */
export function QnA({ cover, title, handler }: Props) {
  const { toCDN } = useUikit()
  const { common } = useTheme()
  return (
    <View flexDirection="column" bordered backgroundColor={common.component.background}>
      <Thumbnail variant="wide" src={toCDN(cover, 'good', 640, [16, 9])} />
      <View paddingTop={20} paddingX={20}>
        <Text size="large" fontWeight="bold">
          {title}
        </Text>
      </View>
      <View padding={20}>
        <Button
          variant="primary"
          size="small"
          block
          onClick={() => handler?.onClickSubmitComment?.()}
        >
          Berikan komentar
        </Button>
      </View>
      <Separator />
      <View paddingX={20} paddingY={10} flexAlignItems="center">
        <Button
          variant="text"
          icon="arrow-right-circle"
          iconPosition="right"
          iconColor="blue"
          onClick={() => handler?.onClickViewComment?.()}
        >
          <Text size="small" color="blue">
            Lihat semua komentar
          </Text>
        </Button>
      </View>
    </View>
  )
}
