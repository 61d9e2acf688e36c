/*
 * Draws a story with its picture on top and a white panel below, which holds an optional label,
 * the title, the description and a row with the owner and a logo. The picture reports to
 * `onLoadEnd`, so it decides when the card can be captured. `usePicture` picks its source and
 * whether it is blurred, and `Logo` depends on the category of the story's collection.
 */
import { StyleSheet } from 'react-native'
import { CollectionCategory } from '@/core/data/schemaTypes'
import type { StorySimple } from '@/core/data/types'
import { getOwner, hasDisturbingImage } from '@/core/records/cardRecords'
import { StoryHelper } from '@/core/records/StoryHelper'
import { imageDataFromSimpleStoryFragment } from '@/features/feed/imageDataFromSimpleStoryFragment'
import { Gradient } from '@/platform/gradient'
import { settings } from '@/settings'
import { Icon, Image, useUikit, View } from '@/uikit'
import { BreakingNewsIcon } from '../BreakingNewsIcon'
import {
  AutoTruncateText,
  type CardProps,
  CardText,
  reportTo,
  ShareCardContainer,
  TRUNCATED_LINE_HEIGHT,
  useCardPicture,
} from './cardParts'

/** Shows a story of the platform. A picture of this card becomes the background of an Instagram story. */
export function InstagramStoryShareComponent(props: CardProps & { story: StorySimple }) {
  const { story } = props
  const { name, isVerified } = getOwner(story)
  // The label is also the key into `chips`, so a new label needs an entry there. Without a label
  // no chip is shown.
  const label = StoryHelper.getStoryAuthorLabel(story)
  return (
    <ShareCardContainer backgroundColor="black">
      <Image background={usePicture(story)} width={540} height={480} {...reportTo(props.onLoadEnd)}>
        <Gradient colors={fade} locations={[0.8, 0.87, 0.93, 1]} style={StyleSheet.absoluteFill} />
      </Image>
      <View
        flex={1}
        padding={32}
        backgroundColor="white"
        borderTopLeftRadius={25}
        borderTopRightRadius={25}
        style={{ gap: 16 }}
      >
        {label && <Chip {...chips[label]} />}
        <CardText color="black" fontWeight="bold" family="serif" size="display-semilarge">
          {story.title}
        </CardText>
        <AutoTruncateText>
          {lines => (
            <CardText
              color="black"
              family="serif"
              size="extra-large"
              numberOfLines={lines}
              style={{ lineHeight: TRUNCATED_LINE_HEIGHT }}
            >
              {story.metaDescription}
            </CardText>
          )}
        </AutoTruncateText>
        <View flexDirection="row" flexAlignItems="center" style={{ gap: 6 }}>
          <CardText color="black" size="large" numberOfLines={1} style={{ flexShrink: 1 }}>
            {name}
          </CardText>
          {isVerified && <Icon name="verified" size="small" />}
          <View flex={1} />
          <Logo category={story.collection?.category} />
        </View>
      </View>
    </ShareCardContainer>
  )
}

/**
 * The four colours pair up with the four `locations` of the gradient, so both lists need the same
 * length. The first 80% of the picture stays clear, and the black then grows to 98% at the edge.
 */
const fade = [0, 0.2, 0.5, 0.98].map(opacity => `rgba(0, 0, 0, ${opacity})`)

/**
 * Calls a hook, so it has to run on every render of the card.
 */
function usePicture(story: StorySimple) {
  const placeholder = settings.INSTAGRAM_STORY_PLACEHOLDER
  const { src, width, height } = imageDataFromSimpleStoryFragment(story, placeholder)
  // A size that is missing or 0 becomes 1, so that neither side of the ratio is 0. If both are
  // missing, the picture is requested as a square.
  const ratio = [width || 1, height || 1] as const
  // The card leaves the app as a picture, so disturbing and age-restricted images are blurred in
  // the request itself.
  const isBlurred = hasDisturbingImage(story) || story.isAgeRestrictedContent
  // The placeholder also replaces an empty `src`, since `onLoadEnd` needs a picture that can load.
  const toPicture = useCardPicture(src || placeholder)
  return isBlurred ? toPicture(540, ratio, 960) : toPicture(720, ratio)
}

/**
 * `hue` is the first part of a colour name: `red` gives `redLightest` for the background and
 * `redDarkest` for the text. A new hue needs both shades in the theme.
 */
const chips = {
  UGC: { text: 'Kiriman Pengguna', hue: 'red' },
  'MEDIA PARTNER': { text: 'Konten Media Partner', hue: 'orange' },
} as const

const Chip = ({ text, hue }: { text: string; hue: 'red' | 'orange' }) => (
  <View
    flexAlignSelf="flex-start"
    paddingX={8}
    paddingY={4}
    borderRadius={4}
    backgroundColor={`${hue}Lightest`}
  >
    <CardText size="small" color={`${hue}Darkest`}>
      {text}
    </CardText>
  </View>
)

function Logo({ category }: { category?: string | null }) {
  const { getUrl } = useUikit()
  // Breaking news has an icon component in place of a logo file. Any other category, or none, gets
  // one of the two files below.
  if (category === CollectionCategory.RUNNING_NEWS) {
    return <BreakingNewsIcon size="custom" type="color" width={220} height={63} />
  }
  // Decides both the file and its height, 36 or 55, at the same width of 220.
  const isPremium = category === CollectionCategory.LORVANTAPLUS
  const file = isPremium ? 'lorvantaplus-logo-2022' : 'lorvanta-new-light'
  return (
    <Image
      background={getUrl(`assets/logos/${file}.png`)}
      width={220}
      height={isPremium ? 36 : 55}
      objectFit="contain"
    />
  )
}
