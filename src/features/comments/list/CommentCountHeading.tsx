import { t } from '@/shell/texts'
import { Heading, Icon, LabelLink, Separator, View } from '@/uikit'

export function CommentCountHeading({ count, to }: { count: number; to?: string }) {
  const heading = (
    <Heading
      variant="red"
      qaTag="total-comment"
      rightElement={to && <Icon name="chevron-next" tintColor="primary" />}
    >
      {t('comment:number-who-comment-on', { count })}
    </Heading>
  )
  return (
    <View marginX={12}>
      {to ? <LabelLink to={to}>{heading}</LabelLink> : heading}
      <Separator />
    </View>
  )
}
