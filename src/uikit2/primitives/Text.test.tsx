import { render, screen } from '@testing-library/react-native'
import { StyleSheet, type TextStyle } from 'react-native'
import { colors } from './colors'
import { Text, type TextProps } from './Text'
import { ThemeProvider } from './ThemeProvider'

function styleOf(props: TextProps, theme = 'light'): TextStyle {
  render(
    <ThemeProvider theme={theme}>
      <Text qaTag="text" {...props} />
    </ThemeProvider>,
  )
  return StyleSheet.flatten(screen.getByTestId('text', { includeHiddenElements: true }).props.style)
}

it.each<[TextProps, string, TextStyle]>([
  [
    {},
    'light',
    {
      fontSize: 16,
      lineHeight: 24,
      fontWeight: 400,
      fontFamily: 'Open Sans',
      color: colors.gray80,
    },
  ],
  [{}, 'dark', { color: colors.gray5 }],
  [{ size: 'display-medium' }, 'light', { fontSize: 28, lineHeight: 38 }],
  [{ size: 'xmicro' as 'micro' }, 'light', { fontSize: undefined, lineHeight: undefined }],
  [{ family: 'serif' }, 'light', { fontFamily: 'Lora' }],
  [{ color: 'cyan60', colorScheme: 'secondary' }, 'light', { color: colors.cyan60 }],
  [{ hexColor: '#123456', color: 'red50' }, 'light', { color: '#123456' }],
  [{ hexColor: '#123', color: 'red50' }, 'light', { color: colors.red50 }],
  [
    { placeholder: true, color: 'white', fontWeight: 'bold' },
    'light',
    { color: colors.gray40, fontFamily: 'Redacted', fontWeight: 400 },
  ],
  [{ placeholder: true, overridePlaceholderColor: true }, 'dark', { color: colors.gray70 }],
  [{ marginTop: 8, style: { color: 'blue' } }, 'light', { marginTop: 8, color: 'blue' }],
])('styles %j in the %s theme', (props, theme, expected) => {
  expect(styleOf(props, theme)).toMatchObject(expected)
})

it('changes the case of a plain text only', () => {
  render(<Text textTransform="capitalize">hello world</Text>)
  expect(screen.getByText('Hello world')).toBeOnTheScreen()
})
