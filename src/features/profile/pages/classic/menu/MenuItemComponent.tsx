import { labelTexts } from '@/features/profile/menu/menuEntries'
import { clickEvent } from '@/features/profile/menu/menuEvents'
import { useOpenPath } from '@/navigation/useOpenPath'
import { useTracking } from '@/tracking/layer'
import { Badge, Icon, ListItem, Separator, View } from '@/uikit'
import type { LegacyMenuItem } from './LegacyMenuItem'

export function MenuItemComponent({ menu }: { menu: LegacyMenuItem }) {
  const { trackEvent } = useTracking()
  const openPath = useOpenPath()
  const { qaTag, name, icon, redDot, label, to, element } = menu
  if (element) return element

  const press = () => {
    trackEvent(clickEvent(menu))
    menu.onClick?.()
    if (to) openPath(to)
  }
  return (
    <>
      <ListItem
        qaTag={qaTag}
        data={{ title: name }}
        leftAddon={
          icon && (
            <View>
              <Icon name={icon.name} tintColor="primary" />
              {redDot && <View backgroundColor="red" qaTag="red-dot" style={dot} />}
            </View>
          )
        }
        rightAddon={label && <Badge text={labelTexts[label]} color="white" backgroundColor="red" />}
        onPress={press}
      />
      {menu.showSeparator && <Separator />}
    </>
  )
}

const dot = {
  position: 'absolute',
  top: 0,
  right: 0,
  width: 8,
  height: 8,
  borderRadius: 4,
} as const
