import type { ColorName } from './colors'

type ThemeRole =
  | 'textPrimary'
  | 'textSecondary'
  | 'textPlaceholder'
  | 'backgroundPrimary'
  | 'backgroundSecondary'
  | 'backgroundHighlighted'
  | 'separator'
  | 'warning'
  | 'success'
  | 'danger'
  | 'link1'
  | 'link2'
  | 'border'
  | 'placeholder'

type Scheme = Record<ThemeRole, ColorName>
export type ThemeType = 'light' | 'dark'
export type Theme = ReturnType<typeof buildTheme>

export function buildTheme(type: ThemeType, scheme: Scheme) {
  const transparent: ColorName = 'transparent'
  const accent: ColorName = 'cyan60'
  return {
    type,
    scheme,
    common: {
      background: { primary: scheme.backgroundPrimary, secondary: scheme.backgroundSecondary },
      component: {
        placeholder: scheme.placeholder,
        background: scheme.backgroundPrimary,
        text: scheme.textPrimary,
        subText: scheme.textSecondary,
        outline: scheme.border,
      },
    },
    scrollbar: {
      primary: {
        thumb: { default: scheme.textSecondary, hover: scheme.textSecondary },
        track: scheme.backgroundPrimary,
      },
      secondary: {
        thumb: { default: transparent, hover: scheme.textSecondary },
        track: transparent,
      },
    },
    tab: {
      backgroundColor: scheme.backgroundPrimary,
      activeIndicator: accent,
      activeText: accent,
      inactiveText: scheme.textSecondary,
      outline: scheme.border,
    },
    table: {
      background: {
        zebra: scheme.backgroundSecondary,
        placeholder: scheme.backgroundSecondary,
        hover: scheme.backgroundSecondary,
        empty: scheme.backgroundSecondary,
      },
    },
  }
}
