import { LabelLink, Text, TouchMargin, useTheme, View } from '@/uikit'
import { CountdownTimerText } from '../CountdownTimerText'

interface Props {
  /** Until another code can be requested. */
  secondsLeft: number
  onUnlock: () => void
  onResend: () => void
}

export function ResendCodeRow({ secondsLeft, onUnlock, onResend }: Props) {
  const { common } = useTheme()
  const isLocked = secondsLeft > 0
  return (
    <View marginTop={12} flexDirection="row" flexWrap="wrap" flexJustifyContent="center">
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
