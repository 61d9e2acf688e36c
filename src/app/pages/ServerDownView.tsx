import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { serverDownOperations } from '@/core/data/parkedOperations'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { settings } from '@/settings'
import { InvariantView } from '@/shell/InvariantView'
import { useTranslation } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, Icon, LabelLink, Text, View } from '@/uikit'

/** In milliseconds. If the requests that were sent again haven't failed by then, the page closes. */
const RETRY_TIME = 3000

const account = settings.SOCIAL_MEDIA_HANDLE.replace('@', '')
const socialLinks = {
  facebook: `https://www.facebook.com/${account}`,
  instagram: `https://www.instagram.com/${account}`,
  twitter: `https://twitter.com/${account}`,
  line: `https://line.me/R/ti/p/@${account}`,
}

/** Prevents the reader from leaving until the parked requests have been sent again. */
export function ServerDownView({ type }: { type: 'server-down' | 'maintenance' }) {
  const { t } = useTranslation()
  const { trackEvent } = useTracking({ page: type }, { dispatchOnMount: true })
  const navigation = useNavigation()
  const navigateAfterResponse = useNavigateAfterResponse()
  const [disabled, setDisabled] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => () => clearTimeout(timer.current), [])
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (serverDownOperations.length > 0) event.preventDefault()
      }),
    [navigation],
  )

  const tryAgain = () => {
    setDisabled(true)
    for (let resend = serverDownOperations.pop(); resend; resend = serverDownOperations.pop()) {
      resend()
    }
    timer.current = setTimeout(() => {
      if (serverDownOperations.length > 0) setDisabled(false)
      else navigateAfterResponse(StackActions.pop())
    }, RETRY_TIME)
  }

  return (
    <View flex={1} flexJustifyContent="center" paddingX={20}>
      <InvariantView type={type}>
        <View flexAlignItems="center" marginTop={20}>
          <Button variant="primary" size="large" disabled={disabled} onClick={tryAgain}>
            {disabled ? t('common:loading', 'Loading') : 'Coba Lagi'}
          </Button>
        </View>
        <View marginTop={20}>
          <Text textAlign="center">{`${t('common:follow-us', 'Follow Us')}:`}</Text>
        </View>
        <View flexDirection="row" flexJustifyContent="center" marginTop={12}>
          {Object.entries(socialLinks).map(([medium, address]) => (
            <View key={medium} marginLeft={8} marginRight={8}>
              <LabelLink
                to={`/browser?url=${encodeURIComponent(address)}`}
                qaTag={`btn-${medium}`}
                onClick={() =>
                  trackEvent({ name: EventTypes.CLICK_SOCIAL_MEDIA, context: { medium } })
                }
              >
                <Icon name={`sosmed-${medium}`} tintColor="primary" />
              </LabelLink>
            </View>
          ))}
        </View>
      </InvariantView>
    </View>
  )
}
