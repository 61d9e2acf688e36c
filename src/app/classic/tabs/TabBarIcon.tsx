import { Icon, type PaletteName, useTheme } from '@/uikit'

export interface IconTint {
  active?: PaletteName
  inactive?: PaletteName
}

interface Props {
  iconName: string
  focused: boolean
  tintColor?: IconTint
}

/** The focused tab has a coloured picture (`-active`), so only the other icons are tinted. */
export function TabBarIcon({ iconName, focused, tintColor }: Props) {
  const { bottomtab } = useTheme()
  return focused ? (
    <Icon name={`${iconName}-active`} />
  ) : (
    <Icon name={iconName} tintColor={tintColor?.inactive ?? bottomtab.inactiveIcon} />
  )
}
