import { InvariantView } from '@/shell/InvariantView'
import { RetryButton } from '@/shell/RetryButton'
import { t } from '@/shell/texts'
import { View } from '@/uikit'

export const ChannelErrorView = ({ onRetry }: { onRetry: () => void }) => (
  <View flex={1} flexJustifyContent="center" paddingX={20}>
    <InvariantView
      title={t('common:error.code-500.title', '500 - Internal Server Error')}
      description={t(
        'common:error.code-500.desc',
        'Maaf, sedang terjadi kesalahan pada server kami, silahkan coba beberapa saat lagi',
      )}
    >
      <View marginTop={16}>
        <RetryButton onRetry={onRetry} />
      </View>
    </InvariantView>
  </View>
)
