import { ActivityIndicator } from 'react-native'
import { InvariantView, NotFoundState } from '@/shell/InvariantView'
import { RetryButton } from '@/shell/RetryButton'
import { Button, View } from '@/uikit'
import { ThemeProvider } from '@/uikit2'
import { CloseButton } from './VideoButtons'

interface Props {
  status: 'loading' | 'failed' | 'not found'
  hideCloseButton: boolean
  onRetry: () => void
  onLeave: () => void
}

export function WithoutVideos({ status, hideCloseButton, onRetry, onLeave }: Props) {
  const buttons = (
    <View marginTop={20} flexAlignItems="center" style={{ gap: 12 }}>
      {status === 'failed' && <RetryButton onRetry={onRetry} />}
      <Button variant={status === 'failed' ? 'line' : 'primary'} onClick={onLeave}>
        Lihat konten lain
      </Button>
    </View>
  )
  return (
    <ThemeProvider theme="dark">
      <View flex={1} flexJustifyContent="center" padding={24}>
        {status === 'loading' && <ActivityIndicator size="large" color="white" />}
        {status === 'loading' && !hideCloseButton && <CloseButton onPress={onLeave} />}
        {status === 'failed' && <InvariantView>{buttons}</InvariantView>}
        {status === 'not found' && <NotFoundState>{buttons}</NotFoundState>}
      </View>
    </ThemeProvider>
  )
}
