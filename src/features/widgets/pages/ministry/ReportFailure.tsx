import { InvariantView } from '@/shell/InvariantView'
import { Button, View } from '@/uikit'

/** Shows `error.message`: the service's own message, or the app's general one if there is none. */
export const ReportFailure = ({ error, onRetry }: { error: Error; onRetry?: () => void }) => (
  <View padding={20}>
    <InvariantView type="error-page" description={error.message}>
      {onRetry && (
        <View marginTop={16}>
          <Button variant="primary" onClick={onRetry}>
            Muat Ulang
          </Button>
        </View>
      )}
    </InvariantView>
  </View>
)
