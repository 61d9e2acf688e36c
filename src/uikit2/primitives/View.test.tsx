import { render, screen } from '@testing-library/react-native'
import { StyleSheet, type ViewStyle } from 'react-native'
import { colors } from './colors'
import { ThemeProvider } from './ThemeProvider'
import { View, type ViewProps } from './View'

function styleOf(props: ViewProps, theme = 'light'): ViewStyle {
  render(
    <ThemeProvider theme={theme}>
      <View qaTag="box" {...props} />
    </ThemeProvider>,
  )
  return StyleSheet.flatten(screen.getByTestId('box').props.style)
}

const sides = (
  kind: 'padding' | 'margin',
  top?: number,
  right?: number,
  bottom?: number,
  left?: number,
) => ({
  [`${kind}Top`]: top,
  [`${kind}Right`]: right,
  [`${kind}Bottom`]: bottom,
  [`${kind}Left`]: left,
})

it.each<[ViewProps, ViewStyle]>([
  [{ padding: [16, 20] }, sides('padding', 16, 20, 16, 20)],
  [{ padding: [20, 20, 0, 20] }, sides('padding', 20, 20, 0, 20)],
  [{ margin: [8, 20, 12] }, sides('margin', 8, 20, 12, 20)],
  [{ padding: 20, paddingTop: 12 }, sides('padding', 12, 20, 20, 20)],
  [{ padding: 20, paddingX: 12 }, sides('padding', 20, 20, 20, 20)],
  [{ paddingX: 12 }, sides('padding', undefined, 12, undefined, 12)],
  [{ margin: 10 as 12 }, sides('margin')],
  [{ padding: 20, style: { paddingTop: 56 } }, sides('padding', 56, 20, 20, 20)],
  [{ flexGap: 10 as 12 }, { gap: undefined }],
  [{ flexGap: 0 }, { gap: 0 }],
  [{ opacity: 50 as 60 }, { opacity: undefined }],
  [{ opacity: 80 }, { opacity: 0.8 }],
  [{ depth: 6 as 5 }, { boxShadow: undefined }],
  [
    { position: 'absolute', top: 0 },
    { position: 'absolute', top: 0 },
  ],
  [{ borderRadius: '50%' }, { borderRadius: '50%', overflow: 'hidden' }],
  [{ float: 'right' }, { alignSelf: 'flex-end' }],
])('lays out %j', (props, expected) => {
  expect(styleOf(props)).toEqual(expected)
})

it.each<[ViewProps, string, string | undefined]>([
  [{ backgroundColor: 'red50', backgroundColorScheme: 'secondary' }, 'light', colors.red50],
  [{ backgroundColorScheme: 'secondary' }, 'light', colors.gray5],
  [{ backgroundColorScheme: 'secondary' }, 'dark', colors.gray70],
  [{ backgroundHexColor: '#ABC', backgroundColor: 'red50' }, 'light', colors.red50],
  [{ backgroundHexColor: '#AABBCC', backgroundColor: 'red50' }, 'light', '#AABBCC'],
  [{ backgroundColor: '#FF0000' as 'red50' }, 'light', undefined],
  [{ backgroundColor: 'toString' as 'red50' }, 'light', undefined],
])('fills %j in the %s theme', (props, theme, expected) => {
  expect(styleOf(props, theme).backgroundColor).toBe(expected)
})

it('gives a border the colour of the theme by default', () => {
  expect(styleOf({ bordered: true }, 'dark')).toMatchObject({
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.gray70,
    overflow: 'hidden',
  })
  expect(styleOf({ borderWidth: 0 }).borderColor).toBeUndefined()
})

it('passes all other props to the native view', () => {
  const onLayout = jest.fn()
  styleOf({ onLayout })
  expect(screen.getByTestId('box').props).toMatchObject({ onLayout, accessibilityLabel: 'box' })
})

it('uses the same style object for equal props', () => {
  const styles = [4, 4, 8].map(padding => {
    render(<View qaTag="box" padding={padding as 4} backgroundColorScheme="primary" />)
    return screen.getByTestId('box').props.style
  })
  expect(styles[1]).toBe(styles[0])
  expect(styles[2]).not.toEqual(styles[0])
})
