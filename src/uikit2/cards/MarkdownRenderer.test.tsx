import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import type { KitLinkProps } from '@/uikit/core/Uikit'
import { NativeUIKit } from '../primitives/NativeUIKit'
import { Text } from '../primitives/Text'
import { UikitProvider } from '../primitives/UikitContext'
import { MarkdownRenderer } from './MarkdownRenderer'

/** Has `to` in its test id, so that a test can check which path the link opens. */
function Link({ to, children }: KitLinkProps) {
  return <Text testID={`link ${to}`}>{children}</Text>
}
const kit = new NativeUIKit('', Link, undefined, 'https://cdn.app.test/image/upload')

const renderMarkdown = (value: string, fontFamily?: 'serif') =>
  render(
    <UikitProvider value={kit}>
      <MarkdownRenderer value={value} fontFamily={fontFamily} />
    </UikitProvider>,
  )

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)

it.each([
  ['[klik](javascript:alert(1))'],
  ['[klik](JaVaScRiPt:alert(1))'],
  ['[klik](data:text/html;base64,PHNjcmlwdD4=)'],
  ['[klik](intent://scan/#Intent;end)'],
  ['[klik](//jahat.example)'],
])('renders %s as a plain text', markdown => {
  renderMarkdown(markdown)
  expect(screen.getByText('klik')).toBeOnTheScreen()
  expect(screen.queryByTestId(/^link/)).toBeNull()
})

it('opens a web address in the browser page', () => {
  renderMarkdown('Baca [laporan](https://example.org/a).')
  expect(screen.getByTestId('link /browser?url=https%3A%2F%2Fexample.org%2Fa')).toHaveTextContent(
    'laporan',
  )
})

it('leaves out HTML tags and keeps the text inside them', () => {
  renderMarkdown('<script>alert(1)</script>\n\nSatu <b onclick="x()">dua</b> tiga')
  expect(screen.root).toHaveTextContent('Satu dua tiga')
})

it('numbers a list from its first number', () => {
  renderMarkdown('3. tiga\n4. empat')
  expect(screen.getByText('3.')).toBeOnTheScreen()
  expect(screen.getByText('4.')).toBeOnTheScreen()
})

it('combines the styles of nested texts', () => {
  renderMarkdown('# Judul *miring*\n\nIsi **tebal _dan miring_**', 'serif')
  expect(styleOf('miring')).toMatchObject({
    fontSize: 28,
    fontWeight: 700,
    fontStyle: 'italic',
    fontFamily: 'Lora',
  })
  expect(styleOf('dan miring')).toMatchObject({
    fontSize: 16,
    fontWeight: 500,
    fontStyle: 'italic',
    fontFamily: 'Lora',
  })
})
