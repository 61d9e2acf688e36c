import { Gradient } from '@/platform/gradient'
import { settings } from '@/settings'
import { CardNames, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Image, LabelLink, Text, useUikit, View } from '@/uikit'

/** A link to the breaking-news catalogue. */
export function BreakingNewsBanner() {
  const { toCDN, getUrl } = useUikit()
  const { trackEvent } = useTracking({
    page: PageTypes.DETAIL_STORY,
    parent_page: PageTypes.DETAIL_STORY,
    context: { card_name: CardNames.AUTO_EMBED_BREAKING_NEWS },
  })
  const background = toCDN(settings.PUBLIC_BREAKING_NEWS_CATALOGUE_BG, 'best', 480, [16, 9])
  return (
    <View qaTag="breakingnews-banner" width="100%" marginY={10} overflow="hidden">
      <Image background={background} defaultBackground="black" style={fill} />
      <Gradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)']} style={fill} />
      <View
        flexDirection="row"
        flexAlignItems="center"
        flexJustifyContent="space-evenly"
        paddingX={24}
        paddingY={16}
      >
        <Image
          background={toCDN(getUrl('assets/logos/breaking-news-v2-white.png'), 'best', 106)}
          width={106}
          height={32}
          objectFit="contain"
          style={{ marginRight: 24 }}
        />
        <View flexShrink={1} maxWidth={193}>
          <Text size="micro" fontWeight="medium" color="white">
            Informasi penting disajikan secara <Text {...emphasis}>kronologis</Text>
          </Text>
          <View marginTop={12} flexAlignSelf="flex-start">
            <LabelLink
              to="/breakingnews"
              onClick={() => trackEvent({ name: EventTypes.CLICK_BREAKING_NEWS_CATALOGUE })}
            >
              <View borderColor="white" borderRadius={6} paddingX={12} paddingY={6}>
                <Text size="micro" fontWeight="medium" color="white">
                  Lihat Breaking News
                </Text>
              </View>
            </LabelLink>
          </View>
        </View>
      </View>
    </View>
  )
}

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
const emphasis = { size: 'micro', fontWeight: 'bold', color: 'white' } as const
