import { type ComponentProps, use, useEffect, useEffectEvent, useRef } from 'react'
import type { Channel } from '@/core/data/types'
import { adjustTabIndex } from '@/features/home/classic/adjustTabIndex'
import { ChannelManagerButton } from '@/features/home/classic/ChannelManagerButton'
import { BannerSpacer } from '@/shell/alerts/first'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTracking } from '@/tracking/layer'
import { PortalContext, PortalProvider, Tabs, useTheme, View, WhitePortal } from '@/uikit'

interface Props {
  channels: Channel[]
  tabIndex: number
  setTabIndex: (index: number) => void
  scene: ComponentProps<typeof Tabs>['scene']
  openChannelManager: () => void
}

/** The tabs of the classic home page: the "For You" feed and the reader's channels. */
export function HomeTab({ channels, tabIndex, setTabIndex, scene, openChannelManager }: Props) {
  const { common } = useTheme()
  const dispatcher = useDispatcher()
  const outerPortals = use(PortalContext)
  const tabs = useRef<{ setIndex: (index: number) => void }>(null)
  const { trackEvent, Track } = useTracking({ page: PageTypes.HOME })
  const routes = [
    { key: 'home', title: 'For You' },
    ...channels.map(({ slug, name }) => ({ key: slug, title: name ?? '' })),
  ]

  const moveTo = useEffectEvent((index: number) => {
    tabs.current?.setIndex(index)
    setTabIndex(index)
  })
  useEffect(() => {
    dispatcher.setCallback('backToUnifierFeed', () => moveTo(0))
  }, [dispatcher])
  useEffect(() => {
    const index = adjustTabIndex(tabIndex, channels.length)
    if (index !== tabIndex) moveTo(index)
  }, [tabIndex, channels.length])

  const changeTab = (index: number) => {
    setTabIndex(index)
    const channel = index > 0 ? channels[index - 1] : undefined
    trackEvent({
      name: EventTypes.CLICK_CHANNEL,
      card: CardTypes.NAVBAR,
      context: {
        object_position: index + 1,
        menu_name: index > 0 ? (channel?.name ?? '').toLowerCase() : 'For You',
        total_menu: routes.length,
        additional_info: channel?.id,
      },
    })
  }

  return (
    <Track>
      <PortalProvider>
        <View flex={1}>
          <BannerSpacer />
          <Tabs
            ref={tabs}
            routes={routes}
            scene={scene}
            onTabChanged={changeTab}
            scrollEnabled
            pressColor={common.background.secondary}
            backgroundColor={common.background.primary}
            addOnRight={
              // The tooltip covers the whole window, so it needs the portals outside of this page.
              <PortalContext value={outerPortals}>
                <ChannelManagerButton
                  shouldRender={channels.length > 1}
                  onClick={openChannelManager}
                />
              </PortalContext>
            }
          />
          <WhitePortal name="whatsapp_floating_portal" />
        </View>
      </PortalProvider>
    </Track>
  )
}
