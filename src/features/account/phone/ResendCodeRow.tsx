import { LabelLink } from '@/uikit/core/primitives/LabelLink'
import { Text } from '@/uikit/core/primitives/Text'
import { TouchMargin } from '@/uikit/core/primitives/TouchMargin'
import { View } from '@/uikit/core/primitives/View'
import { useTheme } from '@/uikit/core/theme/ThemeProvider'
import { CountdownTimerText } from '../CountdownTimerText'

interface Props {
  /** Until another code may be asked for. */
  secondsLeft: number
  onUnlock: () => void
  onResend: () => void
}

export function ResendCodeRow({ secondsLeft, onUnlock, onResend }: Props) {
  const { common } = useTheme()
  const isLocked = secondsLeft > 0
  return (
    <View marginTop={12} flexDirection="row" flexJustifyContent="center">
      <Text size="small" textAlign="center" color={common.component.subText}>
        {isLocked ? 'Tunggu dalam ' : 'Belum dapat code verifikasi? '}
      </Text>
      {isLocked ? (
        <CountdownTimerText second={secondsLeft} onTimerFinished={onUnlock} />
      ) : (
        <LabelLink onClick={onResend}>
          <Text size="small" color="blue">
            Kirim Ulang
          </Text>
          <TouchMargin x={8} y={12} />
        </LabelLink>
      )}
    </View>
  )
}
