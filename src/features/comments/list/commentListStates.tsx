import { InvariantView } from '@/shell/InvariantView'
import { RetryButton } from '@/shell/RetryButton'
import { t } from '@/shell/texts'
import { ArtworkStateView, Button, Text, View } from '@/uikit'
import { CommentItemPlaceholder } from '../item/CommentItemPlaceholder'

export const LoadingComments = ({ count = 5 }) =>
  [1, 2, 3, 4, 5].slice(0, count).map(number => <CommentItemPlaceholder key={number} />)

export const CommentListPlaceholder = () => (
  <>
    <View padding={12}>
      <Button block variant="text" disabled>
        <Text colorScheme="secondary">{t('common:loading')}</Text>
      </Button>
    </View>
    <LoadingComments />
  </>
)

export const NoComments = () => (
  <View marginY={20}>
    <ArtworkStateView type="no-comment" title="Belum ada komentar" />
  </View>
)

export const FailedComments = ({ onRetry }: { onRetry: () => void }) => (
  <InvariantView type="not-found-page" title={t('comment:failed-to-load-comment')}>
    <View marginTop={16} flexDirection="row" flexJustifyContent="center">
      <RetryButton round onRetry={onRetry} />
    </View>
  </InvariantView>
)
