import { useState } from 'react'
import { ScrollView } from 'react-native'
import type { Channel } from '@/core/data/types'
import { NotificationPreferencesSelector } from '@/features/notifications/NotificationPreferencesSelector'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useStackNavigation } from '@/navigation/routes'
import { t } from '@/shell/texts'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { Button, Separator, Text, View } from '@/uikit'
import { generalFailure } from '../login/failureText'
import { useStickyAlert } from '../login/useStickyAlert'
import { OnboardingStatusService } from '../onboarding/OnboardingStatusService'
import FindAllChannelsQuery, { useFindAllChannelsQuery } from '../operations/FindAllChannelsQuery'
import { useSetUserChannelPreferencesMutation } from '../operations/SetUserChannelPreferencesMutation'

const MIN_CHANNELS = 3

export default function ChannelOnboardingPage() {
  const { Track } = useTracking(
    { page: PageTypes.WELCOME_SCREEN, context: { welcome_screen_type: 'channel' } },
    { dispatchOnMount: true },
  )
  const { data, loading, error, refetch } = useFindAllChannelsQuery({
    context: FindAllChannelsQuery.defaultContext,
  })
  const channels = data?.FindAllChannels
  return (
    <Track>
      {channels ? (
        <ChannelChoice channels={channels} />
      ) : (
        <RecordFallback loading={loading} error={error} onRetry={refetch} />
      )}
    </Track>
  )
}

function ChannelChoice({ channels }: { channels: readonly Channel[] }) {
  const navigation = useStackNavigation()
  const tracker = useTrackerConsumer()
  const tracking = useTracking()
  const alert = useStickyAlert()
  const [savePreferences, { loading: isSaving }] = useSetUserChannelPreferencesMutation()
  const [preferedChannelIDs, setChosen] = useState<string[]>([])
  const isEnough = preferedChannelIDs.length >= MIN_CHANNELS

  const save = async () => {
    const preferences = { userAliasID: tracker.alias(), preferedChannelIDs }
    await savePreferences({ variables: { preferences } })
    OnboardingStatusService.setOnboardingChannelPreference(
      channels.map(({ id }) => ({ channelID: id, isActive: preferedChannelIDs.includes(id) })),
    )
    navigation.navigate('WelcomeScreen', { welcomeScreenType: 'terbaru' })
  }
  const submit = () => {
    tracking.trackEvent({ name: EventTypes.CLICK_NEXT })
    save().catch(() => alert.failure(generalFailure))
  }

  return (
    <View flex={1}>
      <ScrollView style={{ flex: 1 }}>
        <View padding={20} flexAlignItems="center">
          <View marginBottom={8}>
            <Text size="display-small" fontWeight="bold" accessibilityRole="header">
              {t('onboarding-channel:title')}
            </Text>
          </View>
          <Text textAlign="center">{t('onboarding-channel:desc')}</Text>
        </View>
        <Separator />
        <NotificationPreferencesSelector
          data={channels.map(({ id, name }) => ({ id, name, isActive: false }))}
          tracking={tracking}
          onChange={({ item, value }) =>
            setChosen(ids => (value ? [...ids, item.id] : ids.filter(id => id !== item.id)))
          }
        />
        <View padding={20}>
          <Text size="small" colorScheme="secondary" textAlign="center">
            {t('onboarding-channel:footer')}
          </Text>
        </View>
      </ScrollView>
      <View paddingX={20} paddingY={16}>
        <Button
          variant="primary"
          block
          qaTag="btn-submit-channel-onboarding"
          disabled={!isEnough || isSaving}
          onClick={submit}
        >
          {isEnough ? 'Selanjutnya' : t('onboarding-channel:button.label')}
        </Button>
      </View>
    </View>
  )
}
