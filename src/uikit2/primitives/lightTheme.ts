import { buildTheme } from './buildTheme'

export const theme = buildTheme('light', {
  textPrimary: 'gray80',
  textSecondary: 'gray60',
  textPlaceholder: 'gray40',
  backgroundPrimary: 'white',
  backgroundSecondary: 'gray5',
  backgroundHighlighted: 'blue5',
  separator: 'gray10',
  warning: 'orange50',
  success: 'green50',
  danger: 'red50',
  link1: 'blue50',
  link2: 'cyan60',
  border: 'gray20',
  placeholder: 'gray10',
})
