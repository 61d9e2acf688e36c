import { useNavigation } from '@react-navigation/native'
import type { ReactElement } from 'react'
import { NotFoundState } from '@/shell/InvariantView'
import { useTranslation } from '@/shell/texts'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, View } from '@/uikit'

interface Props {
  /** Replaces the default button, which goes back or to the home screen. */
  actionComponent?: ReactElement
  qaTag?: string
}

/** For a page whose content doesn't exist. Sends a page view with the page type `NOT_FOUND`. */
export function NotFoundView({ actionComponent, qaTag }: Props) {
  const { t } = useTranslation()
  const { trackEvent } = useTracking({ page: PageTypes.NOT_FOUND }, { dispatchOnMount: true })
  const navigation = useNavigation()
  const canGoBack = navigation.canGoBack()

  const leave = () => {
    trackEvent({ name: canGoBack ? EventTypes.CLICK_BACK : EventTypes.CLICK_HOME })
    if (canGoBack) navigation.goBack()
    else navigation.navigate('Tab', { screen: 'Home' }, { pop: true })
  }

  return (
    <View flex={1} flexAlignItems="center" flexJustifyContent="center">
      <NotFoundState qaTag={qaTag}>
        <View marginTop={16} flexAlignItems="center">
          {actionComponent ?? (
            <Button variant="primary" onClick={leave}>
              {canGoBack
                ? 'Kembali ke halaman sebelumnya'
                : t('common:back-to-home', 'Kembali ke beranda')}
            </Button>
          )}
        </View>
      </NotFoundState>
    </View>
  )
}
