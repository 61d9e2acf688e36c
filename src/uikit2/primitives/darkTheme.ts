import { buildTheme } from './buildTheme'

export const theme = buildTheme('dark', {
  textPrimary: 'gray5',
  textSecondary: 'gray10',
  textPlaceholder: 'gray20',
  backgroundPrimary: 'gray80',
  backgroundSecondary: 'gray70',
  backgroundHighlighted: 'gray60',
  separator: 'gray60',
  warning: 'orange50',
  success: 'green50',
  danger: 'red50',
  link1: 'blue30',
  link2: 'cyan30',
  border: 'gray70',
  placeholder: 'gray70',
})
