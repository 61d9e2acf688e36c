import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { getString, setString } from '@/core/data/store'
import { t } from '@/shell/texts'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Icon, Tooltip, View } from '@/uikit'
import { useInteractionsSettled } from './useInteractionsSettled'

const STORAGE_KEY = 'channel-manager-tooltip'

interface Props {
  shouldRender: boolean
  onClick: () => void
}

/** Opens the page to select channels. A tooltip points at this button until the reader has pressed the button once. */
export function ChannelManagerButton({ shouldRender, onClick }: Props) {
  const isFocused = useIsFocused()
  const isSettled = useInteractionsSettled()
  const { trackEvent } = useTracking({ page: PageTypes.HOME })
  const [isDismissed, setIsDismissed] = useState(() => Boolean(getString(STORAGE_KEY)))
  const isShown = isFocused && isSettled && shouldRender
  const isPointedOut = isShown && !isDismissed

  // After a reader has left the page, the tooltip stays away until the next start of the app.
  useEffect(() => {
    if (!isFocused) setIsDismissed(true)
  }, [isFocused])

  useEffect(() => {
    if (!isPointedOut) return
    trackEvent({
      name: EventTypes.TOOLTIP_SHOWN,
      card: CardTypes.TOOLTIP,
      context: { tooltip: 'yes', tooltip_type: PageTypes.CHANNEL_MANAGER },
    })
  }, [isPointedOut, trackEvent])

  const open = () => {
    setString(STORAGE_KEY, 'true')
    onClick()
    trackEvent({
      name: EventTypes.CLICK_CHANNEL_MANAGER,
      card: CardTypes.NAVBAR,
      context: { tooltip: isDismissed ? 'no' : 'yes' },
    })
  }

  return (
    <View flexJustifyContent="center">
      {isShown && (
        <Tooltip
          visible={!isDismissed}
          position="side-by-side"
          title={t('header-management:tooltip.label', 'Susun kanal yang kamu suka')}
          onTooltipHide={open}
        >
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Atur kanal"
            onPress={open}
            style={{ paddingHorizontal: 6, paddingVertical: 10 }}
          >
            <Icon name="ic-add" tintColor="primary" />
          </TouchableOpacity>
        </Tooltip>
      )}
    </View>
  )
}
