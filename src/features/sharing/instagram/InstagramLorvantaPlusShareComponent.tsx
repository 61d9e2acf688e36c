/*
 * Draws a collection as a dark panel with the logo, the cover, the title and at most seven lines
 * of description. The cover alone reports to `onLoadEnd`, so it decides when the card counts as
 * loaded or failed.
 */
import { Image, useUikit, View } from '@/uikit'
import { CardText, type CoverCardProps, reportTo, ShareCardContainer } from './cardParts'

/** Shows a premium collection. A picture of this card becomes the background of an Instagram story. */
export function InstagramLorvantaPlusShareComponent({
  image,
  onLoadEnd,
  ...texts
}: CoverCardProps) {
  // The cover is requested with the proportions 5:7, which match its box: 285 × 7 / 5 = 399.
  // Change the two together.
  const { toCDN, getUrl } = useUikit()
  return (
    <ShareCardContainer backgroundColor="black" paddingX={40} flexJustifyContent="center">
      <View
        padding={32}
        backgroundColor="gray70"
        style={{ gap: 20, borderRadius: 8, borderBottomRightRadius: 60 }}
      >
        <View flexAlignItems="center" style={{ gap: 20 }}>
          <Image
            background={getUrl('assets/logos/lorvanta-new-dark.png')}
            width={128}
            height={32}
            objectFit="contain"
          />
          <Image
            background={toCDN(image, 'best', 480, [5, 7])}
            width={285}
            height={399}
            style={{ borderRadius: 13 }}
            {...reportTo(onLoadEnd)}
          />
        </View>
        <CardText color="white" family="serif" fontWeight="bold" size="display-medium">
          {texts.title}
        </CardText>
        <CardText color="white" family="serif" numberOfLines={7}>
          {texts.description}
        </CardText>
      </View>
    </ShareCardContainer>
  )
}
