import { type IconTint, TabBarIcon } from './TabBarIcon'
import { CollectionIcon, MenuIcon, NewestStoryIcon, NewestVideoStoryIcon } from './tabBadges'

/** The `tabBarIcon` function of a tab. */
export const getTabBarIcon =
  ({ iconName, tintColor }: { iconName: string; tintColor: IconTint }) =>
  ({ focused }: { focused: boolean }) => {
    switch (iconName) {
      case 'ic-clock':
        return <NewestStoryIcon active={focused} tintColor={tintColor} />
      case 'ic-lplus':
        return <CollectionIcon active={focused} />
      case 'ic-menu':
        return <MenuIcon active={focused} tintColor={tintColor} />
      case 'tv':
        return <NewestVideoStoryIcon active={focused} />
      default:
        return <TabBarIcon iconName={iconName} focused={focused} tintColor={tintColor} />
    }
  }
