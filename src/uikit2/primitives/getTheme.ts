import type { Theme } from './buildTheme'
import { theme as darkTheme } from './darkTheme'
import { theme as lightTheme } from './lightTheme'

export function getTheme(name?: string): Theme {
  return name === 'default-dark' ? darkTheme : lightTheme
}
