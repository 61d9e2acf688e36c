import { settings } from '@/settings'
import {
  CoverFrame,
  type GradientStop,
  Image,
  LinearGradient,
  Text,
  useUikit,
  View,
} from '@/uikit2'

export const bannerRatio = [1, 1] as const

export function CatalogBanner() {
  const { toCDN, getUrl } = useUikit()
  return (
    <View>
      <CoverFrame>
        <Image
          background={toCDN(settings.PUBLIC_BREAKING_NEWS_CATALOGUE_BG, 'best', 480, bannerRatio)}
          width="100%"
          aspectRatio={bannerRatio}
          objectFit="cover"
          backgroundColor="black"
        />
      </CoverFrame>
      <LinearGradient gradient={shade} style={lowerPart}>
        <Image
          background={toCDN(getUrl('assets/logos/lorvanta-breaking-news.png'), 'best', 240)}
          width={240}
          height={70}
          objectFit="contain"
          backgroundColor="transparent"
        />
        <Text family="serif" textAlign="center" color="white">
          Informasi penting disajikan secara kronologis
        </Text>
      </LinearGradient>
    </View>
  )
}

const shade: GradientStop[] = [
  { color: 'black', opacity: 0, position: 0 },
  { color: 'black', opacity: 100, position: 0.8 },
  { color: 'black', opacity: 100, position: 1 },
]

const lowerPart = {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: 0,
  alignItems: 'center',
  gap: 12,
  paddingTop: 80,
  paddingBottom: 28,
  paddingHorizontal: 20,
} as const
