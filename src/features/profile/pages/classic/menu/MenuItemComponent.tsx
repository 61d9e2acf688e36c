import { useOpenPath } from '@/navigation/useOpenPath'
import { useTracking } from '@/tracking/layer'
import { Badge, Icon, ListItem, Separator, View } from '@/uikit'
import { clickEvent, type LegacyMenuItem } from './LegacyMenuItem'

export function MenuItemComponent({ menu }: { menu: LegacyMenuItem }) {
  const { trackEvent } = useTracking()
  const openPath = useOpenPath()
  const { qaTag, name, icon, label, path, element } = menu
  if (element) return element

  const press = () => {
    trackEvent(clickEvent(menu))
    menu.onClick?.()
    if (path) openPath(path)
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
              {icon.redDot && <View backgroundColor="red" qaTag="red-dot" style={dot} />}
            </View>
          )
        }
        rightAddon={label ? <Badge text={label} color="white" backgroundColor="red" /> : undefined}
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
