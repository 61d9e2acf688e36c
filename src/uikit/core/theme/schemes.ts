/*
 * Assigns a palette name to each colour role, once for light surfaces and once for dark ones;
 * `createTheme` reads the roles and not the shades, so changing one value here recolours each
 * component section that uses that role.
 */
import type { PaletteName } from './colors'

/** The colour of each role in a theme. */
export interface Scheme {
  primary: PaletteName
  secondary: PaletteName
  tertiary: PaletteName
  placeholder: PaletteName
  separator: PaletteName
  border: PaletteName
  backgroundPrimary: PaletteName
  backgroundSecondary: PaletteName
  /**
   * Stands out from `backgroundPrimary`: gray90 against white in the light scheme, white against
   * gray90 in the dark one. The tooltip puts `tertiary` text on it, so the two must stay readable
   * together.
   */
  backgroundTertiary: PaletteName
  backgroundHighlighted: PaletteName
  warning: PaletteName
  danger: PaletteName
  success: PaletteName
  link1: PaletteName
  link2: PaletteName
  accent: PaletteName
  accentLight: PaletteName
  accentDark: PaletteName
  input: { textPlaceholder: PaletteName; disabledBackground: PaletteName; border: PaletteName }
}

export const lightScheme: Scheme = {
  primary: 'gray90',
  secondary: 'gray50',
  tertiary: 'gray20',
  placeholder: 'gray20',
  separator: 'gray20',
  border: 'gray20',
  backgroundPrimary: 'white',
  backgroundSecondary: 'gray20',
  backgroundTertiary: 'gray90',
  backgroundHighlighted: 'smokeDark',
  warning: 'orange',
  danger: 'red',
  success: 'blue',
  link1: 'blue',
  link2: 'cyan',
  accent: 'cyan',
  accentLight: 'cyanLight',
  accentDark: 'cyanDark',
  input: {
    textPlaceholder: 'gray40',
    disabledBackground: 'gray20',
    border: 'gray30',
  },
}

/**
 * Text and surfaces trade ends of the grey scale, while the accents, links and status colours
 * equal those of the light scheme.
 */
export const darkScheme: Scheme = {
  primary: 'gray20',
  secondary: 'gray30',
  tertiary: 'gray90',
  placeholder: 'gray60',
  separator: 'gray70',
  border: 'gray70',
  backgroundPrimary: 'gray90',
  backgroundSecondary: 'gray80',
  backgroundTertiary: 'white',
  backgroundHighlighted: 'gray70',
  warning: 'orange',
  danger: 'red',
  success: 'blue',
  link1: 'blue',
  link2: 'cyan',
  accent: 'cyan',
  accentLight: 'cyanLight',
  accentDark: 'cyanDark',
  input: {
    textPlaceholder: 'gray30',
    disabledBackground: 'gray70',
    border: 'gray70',
  },
}
