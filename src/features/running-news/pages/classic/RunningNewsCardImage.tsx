import { useState } from 'react'
import { isDisturbingImage } from '@/core/records/cardRecords'
import { Image, ImageRestriction, LabelLink, useUikit, View } from '@/uikit'
import type { CardImage } from './chooseCardMedia'

interface Props {
  image: CardImage
  mediaWidth: number
  onClickImage: () => void
  /** "BLUR" blurs the picture until the reader presses "show". */
  configs?: ReadonlySet<string>
}

const MAX_HEIGHT = 420

/** A picture with its own aspect ratio. A disturbing one is blurred until the reader presses "show". */
export function RunningNewsCardImage({ image, mediaWidth, onClickImage, configs }: Props) {
  const { toCDN } = useUikit()
  const [isRevealed, setIsRevealed] = useState(false)
  const mayDisturb = configs?.has('BLUR') || isDisturbingImage(image)
  const isBlurred = mayDisturb && !isRevealed
  const ratio = getRatio(image)
  const width = mediaWidth > 480 ? 640 : 480
  return (
    <View borderRadius={6} overflow="hidden">
      <ImageRestriction shouldRestrict={isBlurred} onConfirm={() => setIsRevealed(true)}>
        <LabelLink opacity={1} disabled={isBlurred} onClick={onClickImage} qaTag="card-image">
          <Image
            background={toCDN(image.externalURL, 'good', width, ratio, isBlurred ? 20 : undefined)}
            style={{
              width: '100%',
              height: Math.min((ratio[1] / ratio[0]) * mediaWidth, MAX_HEIGHT),
            }}
            objectFit="cover"
          />
        </LabelLink>
      </ImageRestriction>
    </View>
  )
}

function getRatio({ width, height }: CardImage): [number, number] {
  if (!width || !height) return [16, 9]
  const divisor = greatestCommonDivisor(width, height)
  return [width / divisor, height / divisor]
}

const greatestCommonDivisor = (a: number, b: number): number =>
  b === 0 ? a : greatestCommonDivisor(b, a % b)
