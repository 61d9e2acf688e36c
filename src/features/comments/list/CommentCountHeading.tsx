import { t } from '@/shell/texts'
import { Heading, Separator, View } from '@/uikit'

export const CommentCountHeading = ({ count }: { count: number }) => (
  <View marginX={12}>
    <Heading variant="red" qaTag="total-comment">
      {t('comment:number-who-comment-on', { count })}
    </Heading>
    <Separator />
  </View>
)
