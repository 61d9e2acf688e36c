import type { PathConfig } from '@react-navigation/native'
import type { PathOptions } from '@/features/account/onboarding/getStateFromPath'
import { defaultPaths, isPath, type Paths } from '@/navigation/paths'
import { RootStack } from './RootStack'

/** The paths of all screens. When a link opens a screen, `initialRouteName` is the screen below it. */
export const pathOptions = (initialRouteName: 'Tab' | 'ChannelOnboarding'): PathOptions => ({
  initialRouteName,
  screens,
})

const registered = [RootStack.config, ...Object.values(RootStack.config.groups)].flatMap(group =>
  Object.keys(group.screens),
)
const screens = toScreens(defaultPaths, registered)

function toScreens(table: Record<string, Paths>, names = Object.keys(table)) {
  const described = names.map(name => [name, toConfig(table[name])] as const)
  return Object.fromEntries(described.filter(([, config]) => config))
}

function toConfig(paths: Paths): PathConfig<object> | undefined {
  if (!isPath(paths)) return { screens: toScreens(paths) }
  const [path, ...alias] = [paths].flat()
  return path === undefined ? undefined : { path, alias }
}
