import { readFileSync } from 'node:fs'
import { parse } from 'opentype.js'
import { PixelRatio, StyleSheet } from 'react-native'
import { MeasureMode } from 'yoga-layout/load'
import { isText, type RenderedNode } from './views'

interface FontStyle {
  fontFamily?: string
  fontSize: number
  fontWeight?: string | number
  lineHeight?: number
}

export interface Words {
  text: string
  /** The widths of the words in each paragraph. */
  paragraphs: number[][]
  space: number
  lineHeight: number
}

const open = (file: string) =>
  parse(readFileSync(require.resolve(`@expo-google-fonts/${file}.ttf`)).buffer)
const fonts = {
  sans: open('open-sans/400Regular/OpenSans_400Regular'),
  sansBold: open('open-sans/700Bold/OpenSans_700Bold'),
  serif: open('lora/400Regular/Lora_400Regular'),
  serifBold: open('lora/700Bold/Lora_700Bold'),
}

function widthOf(letter: string, { fontFamily, fontSize, fontWeight = 400 }: FontStyle) {
  const isBold = fontWeight === 'bold' || Number(fontWeight) >= 600
  const font = fonts[`${fontFamily === 'Lora' ? 'serif' : 'sans'}${isBold ? 'Bold' : ''}`]
  return font.getAdvanceWidth(letter, fontSize)
}

/** The words of a text with their widths. Nested texts inherit the font of the outer one. */
export function readWords(rendered: RenderedNode): Words {
  const words: Words = { text: '', paragraphs: [[0]], space: 0, lineHeight: 0 }
  const read = ({ props, children }: RenderedNode, outer: FontStyle) => {
    const letters = { ...outer, ...(StyleSheet.flatten(props.style) as object) }
    words.lineHeight = Math.max(words.lineHeight, letters.lineHeight ?? letters.fontSize * 1.36)
    for (const child of children ?? []) {
      if (typeof child !== 'string') {
        if (isText(child)) read(child, letters)
        continue
      }
      words.text += child
      words.space = widthOf(' ', letters)
      for (const letter of child) {
        if (letter === ' ') words.paragraphs.at(-1)?.push(0)
        else if (letter === '\n') words.paragraphs.push([0])
        else lengthenLast(words.paragraphs, widthOf(letter, letters))
      }
    }
  }
  read(rendered, { fontSize: 14 })
  return enlarge(words, rendered.props.allowFontScaling === false ? 1 : PixelRatio.getFontScale())
}

const enlarge = (words: Words, scale: number): Words => ({
  ...words,
  paragraphs: words.paragraphs.map(widths => widths.map(width => width * scale)),
  space: words.space * scale,
  lineHeight: words.lineHeight * scale,
})

function lengthenLast(paragraphs: number[][], width: number) {
  const words = paragraphs[paragraphs.length - 1]
  words[words.length - 1] += width
}

export const longestOf = ({ paragraphs }: Words) => Math.max(0, ...paragraphs.flat())

/** The size of a text in the given width. A text that is broken or cut off takes the whole width, as on a phone. */
export function measure(words: Words, maxLines: number, availableWidth: number, mode: MeasureMode) {
  const limit = mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : availableWidth + 0.01
  let [lines, widest] = [0, 0]
  for (const paragraph of words.paragraphs) {
    let [line, unbroken] = [-words.space, -words.space]
    lines += 1
    for (const width of paragraph) {
      unbroken += words.space + width
      const longer = line + words.space + width
      if (longer > limit && line >= 0) lines += 1
      line = longer > limit && line >= 0 ? width : longer
      // A word that is longer than the line continues on the next one.
      if (line > limit) lines += Math.floor(line / Math.max(limit, 1))
    }
    widest = Math.max(widest, unbroken)
  }
  return {
    width: mode === MeasureMode.Exactly ? availableWidth : Math.min(Math.ceil(widest), limit),
    height: Math.min(lines, maxLines) * words.lineHeight,
  }
}
