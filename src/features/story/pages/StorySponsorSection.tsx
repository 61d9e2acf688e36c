import type { Sponsor } from '@/core/data/types'
import { useTranslation } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { useUikit as useFirstUikit } from '@/uikit'
import { Image, LabelLink, Text, View } from '@/uikit2'

interface Props {
  sponsor: Sponsor
  trackingContext?: Record<string, unknown>
}

/** Who paid for a story. */
export function StorySponsorSection({ sponsor, trackingContext }: Props) {
  const { url } = sponsor
  const { trackEvent } = useTracking(
    {
      name: EventTypes.SCROLL_VIEW_SPONSORED,
      context: { url: url || '-', ...trackingContext },
    },
    { dispatchOnMount: true },
  )
  const credit = (
    <View flexDirection="column" flexGap={12}>
      <Credit sponsor={sponsor} />
      {sponsor.image && <Logo image={sponsor.image} />}
    </View>
  )
  return (
    <View paddingY={12} qaTag="story-sponsored">
      {url ? (
        <LabelLink
          to={`/browser?url=${encodeURIComponent(withScheme(url))}`}
          onClick={() => trackEvent({ name: EventTypes.CLICK_SPONSORED })}
        >
          {credit}
        </LabelLink>
      ) : (
        credit
      )}
    </View>
  )
}

const withScheme = (url: string) => (/^https?:\/\//i.test(url) ? url : `https://${url}`)

function Credit({ sponsor: { label, description } }: { sponsor: Sponsor }) {
  const { t } = useTranslation()
  const textProps = {
    size: 'small',
    colorScheme: 'secondary',
    family: 'serif',
    italic: true,
  } as const
  if (label === 'CUSTOM') return <Text {...textProps}>{description}</Text>
  if (label !== 'MADE_BY_LORVANTA_STUDIO') {
    return <Text {...textProps}>{t('story:sponsored-by', 'Disponsori oleh')}</Text>
  }
  return (
    <Text {...textProps}>
      {'Artikel ini dibuat oleh '}
      <Text {...textProps} fontWeight="bold">
        lorvanta Studio
      </Text>
    </Text>
  )
}

const LOGO_HEIGHT = 32

function Logo({ image: { externalURL, width, height } }: { image: NonNullable<Sponsor['image']> }) {
  const { toCDN } = useFirstUikit()
  const ratio = width && height ? width / height : 16 / 9
  return (
    <Image
      background={toCDN(externalURL ?? '', 'best', 240)}
      width={LOGO_HEIGHT * ratio}
      height={LOGO_HEIGHT}
      objectFit="contain"
      // Logos are made for a white background, also in the dark theme.
      backgroundColor="white"
      rounded
    />
  )
}
