import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { getTheme } from '../theme/getTheme'
import { ThemeProvider } from '../theme/ThemeProvider'
import { LabelLink } from './LabelLink'
import { Text, type TextProps } from './Text'
import { TextBox } from './TextBox'
import { View, type ViewProps } from './View'

function viewStyle(props: ViewProps) {
  render(<View {...props} qaTag="box" />)
  return StyleSheet.flatten(screen.getByTestId('box').props.style)
}

const radii = (radius: number) => ({
  borderTopLeftRadius: radius,
  borderTopRightRadius: radius,
  borderBottomLeftRadius: radius,
  borderBottomRightRadius: radius,
})

test.each<[ViewProps, object]>([
  [
    { margin: 8, marginTop: 0 },
    { marginTop: 8, marginLeft: 8 },
  ],
  [
    { margin: [8, 16], marginX: 2 },
    { marginTop: 8, marginBottom: 8, marginLeft: 2, marginRight: 2 },
  ],
  [{ padding: [1, 2, 3] }, { paddingTop: 1, paddingRight: 2, paddingBottom: 3, paddingLeft: 2 }],
  [
    { padding: 4, style: { padding: 9, paddingLeft: 1 } },
    { paddingTop: 9, paddingLeft: 1 },
  ],
  [
    { width: '24px', height: '100%' },
    { width: 24, height: '100%' },
  ],
  [
    { overflow: 'hidden', width: 40 },
    { width: '100%', overflow: 'hidden' },
  ],
  [{ bordered: true }, { ...radii(6), borderTopWidth: 1, borderTopColor: '#EEEEEE' }],
  [{ bordered: true, borderBottomWidth: 2 }, { borderBottomWidth: 1 }],
  [
    { borderRadius: 12, borderTopLeftRadius: 0 },
    { ...radii(12), borderTopLeftRadius: 0 },
  ],
  [{ backgroundColor: 'red', backgroundColorScheme: 'primary' }, { backgroundColor: '#DC1641' }],
  [{ float: 'right', flexAlignSelf: 'center' }, { alignSelf: 'flex-end' }],
  [{ flex: 1 }, { flexGrow: 1, flexShrink: 1 }],
])('the style of a View with %j', (props, style) => expect(viewStyle(props)).toMatchObject(style))

test('a list of five margins throws an error', () => {
  expect(() => render(<View margin={[1, 2, 3, 4, 5]} />)).toThrow('values length')
})

function textStyle(props: TextProps, theme = 'default-light') {
  render(
    <ThemeProvider theme={getTheme(theme)}>
      <Text {...props}>sungai dan laut</Text>
    </ThemeProvider>,
  )
  return StyleSheet.flatten(
    screen.getByText(/sungai/i, { includeHiddenElements: true }).props.style,
  )
}

test.each<[TextProps, string, object]>([
  [{}, 'default-light', { fontSize: 16, lineHeight: 24, fontWeight: '400', color: '#0D0D0D' }],
  [{}, 'default-dark', { color: '#EEEEEE' }],
  [{ color: 'red', colorScheme: 'secondary' }, 'default-dark', { color: '#DC1641' }],
  [{ colorScheme: 'secondary' }, 'default-dark', { color: '#A0A0A0' }],
  [{ underline: true, lineThrough: true }, 'default-light', { textDecorationLine: 'line-through' }],
  [
    { placeholder: true, color: 'red' },
    'default-light',
    { fontFamily: 'Redacted', color: '#EEEEEE' },
  ],
])('the style of a Text with %j in the theme %s', (props, theme, style) => {
  expect(textStyle(props, theme)).toMatchObject(style)
})

test('only the first letter of a whole text is capitalised', () => {
  render(<Text textTransform="capitalize">sungai dan laut</Text>)
  expect(screen.getByText('Sungai dan laut')).toBeTruthy()
})

test('a text box limits the lines of its texts', () => {
  render(
    <TextBox clamp={2} textAlign="center">
      <Text numberOfLines={5}>isi</Text>
    </TextBox>,
  )
  expect(screen.getByText('isi').props).toMatchObject({ numberOfLines: 2, ellipsizeMode: 'tail' })
})

test('a text link without a provider calls its handler', () => {
  const press = jest.fn()
  render(
    <LabelLink text onClick={press}>
      Masuk
    </LabelLink>,
  )
  screen.getByText('Masuk').props.onPress?.()
  expect(press).toHaveBeenCalled()
})
