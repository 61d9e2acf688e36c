/*
 * Draws breaking news over its own cover: the picture fills the back under a gradient, and appears
 * again, framed, between the icon and the texts. Only the background reports to `onLoadEnd`; the
 * framed picture has to load within the minimum wait.
 */
import { StyleSheet } from 'react-native'
import { Gradient } from '@/platform/gradient'
import { Image } from '@/uikit'
import { BreakingNewsIcon } from '../BreakingNewsIcon'
import {
  CardText,
  type CoverCardProps,
  reportTo,
  ShareCardContainer,
  useCardPicture,
} from './cardParts'

/** Shows breaking news. A picture of this card becomes the background of an Instagram story. */
export function InstagramRunningNewsShareComponent({
  image,
  title,
  description,
  onLoadEnd,
}: CoverCardProps) {
  // Gives both versions of the cover. The framed one is requested as 4:3, like its box of 460 ×
  // 345.
  const toPicture = useCardPicture(image)
  const text = { color: 'white', family: 'serif', textAlign: 'center' } as const
  return (
    <ShareCardContainer
      paddingX={40}
      flexAlignItems="center"
      flexJustifyContent="center"
      style={{ gap: 24 }}
    >
      <Image
        background={toPicture(480, [9, 18], 960)}
        style={StyleSheet.absoluteFill}
        {...reportTo(onLoadEnd)}
      />
      <Gradient colors={shade} style={StyleSheet.absoluteFill} />
      <BreakingNewsIcon size="custom" type="white" width={235} height={71} />
      <Image
        background={toPicture(480, [4, 3])}
        width={460}
        height={345}
        style={{ borderRadius: 16 }}
      />
      <CardText {...text} size="display-semilarge" fontWeight="bold">
        {title}
      </CardText>
      <CardText {...text} size="extra-large" numberOfLines={5}>
        {description}
      </CardText>
    </ShareCardContainer>
  )
}

const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)']
