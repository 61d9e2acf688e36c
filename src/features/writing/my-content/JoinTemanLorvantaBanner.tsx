import { useEffect } from 'react'
import { useOpenPath } from '@/navigation/useOpenPath'
import { settings } from '@/settings'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Alert, Button, colors, Text, View } from '@/uikit'

const PATH =
  '/teman-lorvanta/kenalan-lebih-dekat-dengan-komunitas-teman-lorvanta-creator-21V44iZPbxW'

/** An invitation to the writers' community. */
export function JoinTemanLorvantaBanner({ tab }: { tab?: string }) {
  const openPath = useOpenPath()
  const { trackEvent } = useTracking({
    context: { anchor_type: 'teman lorvanta', url_link: `${settings.PUBLIC_LORVANTA_HOST}${PATH}` },
  })
  useEffect(() => {
    trackEvent({ name: EventTypes.SCROLL_VIEW_ANCHOR_LINK, context: { tab } })
  }, [trackEvent, tab])

  const open = () => {
    trackEvent({ name: EventTypes.CLICK_ANCHOR_LINK, context: { tab } })
    openPath(PATH)
  }
  return (
    <Alert variant="info" hideCloseIcon animation="fadeIn">
      <View flexDirection="row" flexAlignItems="center" paddingX={6} style={{ gap: 12 }}>
        <View flex={1}>
          <Text size="small" color="white">
            Makin jago nulis, gabung ke komunitas teman lorvanta
          </Text>
        </View>
        <Button
          size="small"
          variant="text"
          style={{ backgroundColor: colors.white }}
          onClick={open}
        >
          <Text size="small" fontWeight="bold" color="blue">
            Lihat Caranya
          </Text>
        </Button>
      </View>
    </Alert>
  )
}
