import { useHeaderHeight } from '@react-navigation/elements'
import { Fragment, useState } from 'react'
import { ScrollView } from 'react-native'
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { Collection } from '@/core/data/types'
import { resolveAddress } from '@/core/resolveAddress'
import { FadingView } from '@/navigation/FadingView'
import { links } from '@/platform/links'
import { useAlert } from '@/shell/alerts/second'
import { CardNames, EventTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { BaseButton, Text, View } from '@/uikit2'

interface Props {
  scrollY: SharedValue<number>
  /** The scroll offsets between which the header becomes opaque. */
  transitionPosition: readonly [start: number, end: number]
  collection: Collection
}

/** A horizontal list of a thread's links. It appears below the header once the reader has scrolled past the cover. */
export function HighlightedLink({ scrollY, transitionPosition, collection }: Props) {
  const menus = collection.highlightedMenus ?? []
  const top = useHeaderHeight()
  const [isEnabled, setIsEnabled] = useState(false)
  const end = transitionPosition[1]
  useAnimatedReaction(
    () => Math.sign(scrollY.value - end),
    (side, before) => {
      if (side !== 0 && side !== before) scheduleOnRN(setIsEnabled, side > 0)
    },
  )

  return (
    <Track part={{ context: { additional_info: collection.id, total_menu: menus.length } }}>
      <FadingView
        animatedConfig={{ value: scrollY, input: transitionPosition }}
        output={[0, 1]}
        style={[listStyle, { top, pointerEvents: isEnabled ? 'auto' : 'none' }]}
      >
        <View backgroundColor="red60">
          <ScrollView
            horizontal
            directionalLockEnabled
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={contentStyle}
          >
            {menus.map((menu, index) => (
              <Fragment key={`${menu.title} ${menu.url}`}>
                {index > 0 && <Text color="white">•</Text>}
                <HighlightLinkMenu index={index} menu={menu} disabledHighlightButton={!isEnabled} />
              </Fragment>
            ))}
          </ScrollView>
        </View>
      </FadingView>
    </Track>
  )
}

interface MenuProps {
  index: number
  menu: { title: string | null; url: string | null }
  disabledHighlightButton: boolean
}

function HighlightLinkMenu({ index, menu: { title, url }, disabledHighlightButton }: MenuProps) {
  const { triggerAlert } = useAlert()
  const { trackEvent } = useTracking()
  const { path, outsideURL } = resolveAddress(url)
  const open = () => {
    if (!path) {
      openOutside(outsideURL).catch(() =>
        triggerAlert({ variant: 'danger', message: `Cannot open url ${title} - ${url}` }),
      )
    }
    trackEvent({
      name: EventTypes.CLICK_HIGHLIGHTED_LINK,
      context: {
        object_position: index + 1,
        card_name: CardNames.HIGHLIGHTED_LINK,
        url_link: url,
        menu_name: title,
      },
    })
  }
  return (
    <BaseButton to={path} onClick={open} disabled={disabledHighlightButton}>
      <View paddingX={12} paddingY={8}>
        <Text color="white">{title}</Text>
      </View>
    </BaseButton>
  )
}

async function openOutside(url: string | undefined) {
  if (!url || !(await links.canOpenURL(url))) throw new Error('No app opens this address')
  await links.openURL(url)
}

const listStyle = { position: 'absolute', left: 0, right: 0, zIndex: 1 } as const
const contentStyle = { alignItems: 'center', paddingHorizontal: 8 } as const
