import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type Aspect, aspectTexts, Button, ModalSlider, Text, View } from '@/uikit'
import { Title } from './pageParts'

/** Explains one of the seven criteria. Open while `aspect` is set. */
export function AspectSheet({ aspect, onClose }: { aspect?: Aspect; onClose: () => void }) {
  const { bottom } = useSafeAreaInsets()
  // Keeps the text during the closing animation.
  const [shownAspect, setShownAspect] = useState(aspect)
  if (aspect && aspect !== shownAspect) setShownAspect(aspect)
  const texts = shownAspect && aspectTexts[shownAspect]
  return (
    <ModalSlider
      isVisible={Boolean(aspect)}
      height="auto"
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <View paddingX={8} paddingTop={16} paddingBottom={20 + bottom} style={{ gap: 32 }}>
        <Title>{texts?.title}</Title>
        <Text color="black">{texts?.tooltip}</Text>
        <View flexDirection="row" flexJustifyContent="flex-end">
          <Button variant="primary" qaTag="button-close" onClick={onClose}>
            Tutup
          </Button>
        </View>
      </View>
    </ModalSlider>
  )
}
