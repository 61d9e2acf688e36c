import { memo, type ReactNode } from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { Gradient } from '@/platform/gradient'
import { Button } from '../../controls/buttons/Button'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'

interface Props {
  shouldRestrict: boolean
  /** Called when the reader wants to see the picture. Without this callback there is no button to show the picture. */
  onConfirm?: () => void
  /** The picture. The caller has to blur it. */
  children?: ReactNode
}

/** Covers a disturbing picture as long as `shouldRestrict` is true. */
export const ImageRestriction = memo(function ImageRestriction(props: Props) {
  const { shouldRestrict, onConfirm, children } = props
  if (!shouldRestrict) return children
  return (
    <NativeView>
      {children}
      <Gradient colors={shade} style={styles.overlay}>
        <Icon name="eye-off" tintColor="white" />
        <View width="100%" marginY={12}>
          <Text size="micro" color="white" textAlign="center">
            Foto ini mungkin mengganggumu, apakah tetap ingin melihat?
          </Text>
        </View>
        {onConfirm && (
          <Button variant="primary" size="small" onClick={() => onConfirm()}>
            Lihat
          </Button>
        )}
      </Gradient>
    </NativeView>
  )
})

/** Dark enough everywhere for white text on a bright picture. */
const shade = ['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.9)']

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 6,
  },
})
