import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Icon, LabelLink, ProgressBar, Text, TextBox, View } from '@/uikit'
import { getProfileMeterColor } from './getProfileMeterColor'

interface Props {
  /** The page that a press opens. */
  to: string
  percentage: number
}

/** Shows how complete the user's profile is. A press opens the page to complete it. */
export function ProfileMeter({ to, percentage }: Props) {
  const { trackEvent } = useTracking()
  const color = getProfileMeterColor(percentage)
  return (
    <LabelLink
      to={to}
      onClick={() => trackEvent({ name: EventTypes.CLICK_PROFILE_METER })}
      style={{ flex: 1 }}
    >
      <View flexDirection="row" paddingBottom={16}>
        <View flexGrow={1} flexShrink={1}>
          <TextBox>
            <Text>{`${t('common:profile-meter', 'Kelengkapan profil')} `}</Text>
            <Text color={color}>{`${percentage}%`}</Text>
          </TextBox>
          <Text size="small" colorScheme="secondary">
            Yuk, lengkapi profilmu agar lebih dikenal
          </Text>
        </View>
        <Icon name="chevron-next" tintColor="primary" />
      </View>
      <ProgressBar progress={percentage} barColor={color} />
    </LabelLink>
  )
}
