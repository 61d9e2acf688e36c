import { useTracking } from '@/tracking/layer'
import { Badge, BaseButton, Icon, Spinner, Text, View } from '@/uikit2'
import type { MenuRow } from '../../menu/MenuSectionItem'
import { labelTexts } from '../../menu/menuEntries'
import { clickEvent } from '../../menu/menuEvents'

/** One plain row of the menu. */
export function MenuView(entry: MenuRow) {
  const { trackEvent } = useTracking()
  const { name, to, label, size, qaTag, onClick } = entry
  return (
    <BaseButton
      to={to}
      qaTag={qaTag}
      onClick={() => {
        onClick?.()
        trackEvent(clickEvent(entry))
      }}
    >
      <View
        flexDirection="row"
        flexAlignItems="center"
        flexGap={16}
        paddingX={20}
        paddingY={16}
        backgroundColorScheme="primary"
      >
        <MenuIcon {...entry} />
        <View flex={1}>
          <Text size={size}>{name}</Text>
        </View>
        {label && <Badge color="red">{labelTexts[label]}</Badge>}
      </View>
    </BaseButton>
  )
}

function MenuIcon({ icon, redDot, showSpinnerIndicator }: MenuRow) {
  if (showSpinnerIndicator) return <Spinner />
  if (!icon) return null
  return (
    <View>
      <Icon name={icon.name} tintColor="primary" />
      {redDot && (
        <View
          qaTag="red-dot"
          position="absolute"
          top={0}
          right={0}
          width={8}
          height={8}
          borderRadius={8}
          backgroundColor="red50"
        />
      )}
    </View>
  )
}
