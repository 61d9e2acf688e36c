import { t } from '@/shell/texts'
import { Button, Icon, Text, View } from '@/uikit'

interface Props {
  /** "CUSTOM" opens another page, and is enabled even if there are no more comments. */
  variant?: 'DEFAULT' | 'CUSTOM'
  loading: boolean
  hasMore: boolean
  onLoadMore: () => void
  additionalQaId: string
}

/** The end of the list: a button that loads more comments, or the text that all of them are shown. */
export function CommentLoadMoreButton({
  variant,
  loading,
  hasMore,
  onLoadMore,
  additionalQaId,
}: Props) {
  const isLink = variant === 'CUSTOM'
  const isActive = hasMore && !loading
  const label = loading
    ? t('common:loading')
    : t(hasMore ? 'comment:view-more' : 'common:all-has-been-displayed')
  return (
    <View marginX={12}>
      <Button
        block
        variant="text"
        disabled={!isActive && !isLink}
        // A disabled button would be faded, but this label has to stay readable: it says that there are no more
        // comments.
        style={{ filter: 'none' }}
        qaTag={`see-more-button-${additionalQaId}`}
        onClick={onLoadMore}
      >
        <View flexDirection="row" flexAlignItems="center" flexJustifyContent="center" paddingY={8}>
          <Text
            fontWeight="medium"
            color={isActive ? 'blue' : undefined}
            colorScheme={isActive ? undefined : 'secondary'}
          >
            {label}
          </Text>
          {isActive && (
            <View marginLeft={4}>
              <Icon
                name={isLink ? 'arrow-right' : 'chevron-next-gray'}
                size={isLink ? 'small' : 'x-small'}
                tintColor="blue"
              />
            </View>
          )}
        </View>
      </Button>
    </View>
  )
}
