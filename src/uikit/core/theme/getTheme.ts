import { createTheme, type Theme } from './createTheme'
import { darkScheme, lightScheme } from './schemes'

const lightTheme = createTheme('light', lightScheme)
const darkTheme = createTheme('dark', darkScheme)

/** Always returns one of the two shared objects, so that themes can be compared with `===`. */
export function getTheme(name?: string): Theme {
  return name === 'default-dark' ? darkTheme : lightTheme
}
