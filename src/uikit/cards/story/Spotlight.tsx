import { CachedImage } from '@/platform/images'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Space } from '../../core/primitives/Space'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'

interface Logo {
  label?: string
  /** An address outside the app. */
  url?: string
  imageURL?: string
}

interface Props {
  /** Colours such as "#FFFFFF", which come with the content. */
  backgroundColor?: string
  textColor?: string
  mainLogo?: string
  description?: string
  logos?: readonly Logo[]
  /** After this time nothing is rendered. */
  endAt?: string | number | Date | null
  /** Shows text and logos side by side. */
  isDesktop?: boolean
  /** Called when a logo with a `url` is pressed. The caller has to open the `url`. */
  onClickBadge?: (label: string | undefined, url: string) => void
}

/** A coloured box inside a story, with a short text and the logos of partners. */
export function Spotlight(props: Props) {
  const { backgroundColor, textColor, mainLogo, description, logos = [], endAt } = props
  const { toCDN } = useUikit()
  if (endAt && Date.now() > new Date(endAt).getTime()) return null
  return (
    <Space
      direction={props.isDesktop ? 'horizontal' : 'vertical'}
      size={logos.length > 0 ? 24 : 0}
      borderRadius={12}
      paddingX={20}
      paddingY={24}
      style={{ backgroundColor }}
    >
      <Space direction="vertical" size={12} flexAlignItems="center" flexJustifyContent="center">
        {mainLogo ? (
          <View width="100%" height={48}>
            <CachedImage
              uri={toCDN(mainLogo, 'best', 500)}
              contentFit="contain"
              style={{ width: '100%', height: 48 }}
            />
          </View>
        ) : null}
        <Text size="small" textAlign="center" style={textColor ? { color: textColor } : undefined}>
          {description}
        </Text>
      </Space>
      {logos.length > 0 && (
        <View flexDirection="row" flexWrap="wrap" flexJustifyContent="center" style={{ gap: 16 }}>
          {logos.map((logo, index) => (
            <PartnerLogo
              // biome-ignore lint/suspicious/noArrayIndexKey: logos have no id
              key={index}
              logo={logo}
              textColor={textColor}
              onClick={props.onClickBadge}
            />
          ))}
        </View>
      )}
    </Space>
  )
}

interface PartnerLogoProps {
  logo: Logo
  textColor?: string
  onClick: Props['onClickBadge']
}

function PartnerLogo({ logo: { label, url, imageURL }, textColor, onClick }: PartnerLogoProps) {
  const { toCDN } = useUikit()
  const content = (
    <Space direction="vertical" size="small" width={88} flexAlignItems="center">
      {imageURL ? (
        <CachedImage
          uri={toCDN(imageURL, 'best', 500)}
          contentFit="contain"
          style={{ width: 88, height: 88 }}
        />
      ) : null}
      {label ? (
        <Text
          size="micro"
          fontWeight="bold"
          textAlign="center"
          style={textColor ? { color: textColor } : undefined}
        >
          {label}
        </Text>
      ) : null}
    </Space>
  )
  return url ? <LabelLink onClick={() => onClick?.(label, url)}>{content}</LabelLink> : content
}
