import { ElementType } from '@/document/ElementType'
import {
  type EditingElement,
  type EditingText,
  getEditingText,
  isEditingText,
} from '@/document/editingNodes'

const { PARAGRAPH, HEADING_MEDIUM, HEADING_MINOR_SUBTITLE, QUOTE } = ElementType
const { BULLETED_LIST, NUMBERED_LIST, LIST_ITEM } = ElementType

const lineTypes: Record<string, string> = {
  H1: HEADING_MEDIUM,
  H2: HEADING_MEDIUM,
  H3: HEADING_MINOR_SUBTITLE,
  H4: HEADING_MINOR_SUBTITLE,
  H5: HEADING_MINOR_SUBTITLE,
  H6: HEADING_MINOR_SUBTITLE,
  BLOCKQUOTE: QUOTE,
  UL: BULLETED_LIST,
  OL: NUMBERED_LIST,
}
const otherBlockTags = new Set(
  `P DIV LI TR DT DD PRE BR HR SECTION ARTICLE HEADER FOOTER FIGURE FIGCAPTION ADDRESS MAIN ASIDE
  NAV SUMMARY DETAILS HGROUP FORM FIELDSET LEGEND DIALOG MENU CENTER CAPTION`.split(/\s+/),
)
const ignoredTags =
  /^(SCRIPT|STYLE|TEMPLATE|NOSCRIPT|IFRAME|OBJECT|SVG|VIDEO|AUDIO|SELECT|TEXTAREA)$/
/** Desktop word processors paste a list item as a paragraph that begins with its bullet or number in this element. */
const itemMarker = '[style*="mso-list:Ignore" i]'

/** The format of the text inside an element. */
interface TextFormat {
  type: string
  marks: Record<string, boolean>
  href?: string
  keepsLineBreaks?: boolean
}

/** Converts pasted HTML into blocks. Of the formats it keeps only those that the toolbar has. */
export function readHtml(html: string): EditingElement[] {
  // A document of `DOMParser` runs no scripts and loads no pictures.
  const { body } = new DOMParser().parseFromString(html, 'text/html')
  const blocks: EditingElement[] = []
  let line: EditingElement | undefined
  read(body, { type: PARAGRAPH, marks: {} })
  endLine()
  return blocks

  function read(node: Node, format: TextFormat) {
    if (node instanceof Text) return readText(node.data, format)
    if (!(node instanceof HTMLElement) || ignoredTags.test(node.tagName)) return
    if (format.type === PARAGRAPH && node.matches(itemMarker)) return beginItem(node.textContent)
    const isBlock = node.tagName in lineTypes || otherBlockTags.has(node.tagName)
    if (isBlock) endLine()
    const innerFormat = getInnerFormat(node, format)
    for (const child of node.childNodes) read(child, innerFormat)
    if (isBlock) endLine()
    else if (/^T[DH]$/.test(node.tagName)) addText(' ', format)
  }

  function readText(text: string, format: TextFormat) {
    for (const [index, words] of (format.keepsLineBreaks ? text.split('\n') : [text]).entries()) {
      if (index > 0) endLine()
      addText(words.replace(/[ \t\r\n]+/g, ' ').replaceAll('\ufeff', ''), format)
    }
  }

  function addText(words: string, { type, marks, href }: TextFormat) {
    const previous = line?.children.at(-1)
    const text = !previous || getEditingText(previous).endsWith(' ') ? words.trimStart() : words
    if (!text) return
    line ??= { type, children: [] }
    const leaf: EditingText = { text }
    for (const mark in marks) if (marks[mark]) leaf[mark] = true
    // Joins neighbouring texts with the same marks. The editor's normalization would join them, too, but one by one:
    // pasting a long table would block the page for minutes.
    if (!href && previous && isEditingText(previous) && hasSameMarks(previous, leaf))
      previous.text += text
    else line.children.push(href ? { type: ElementType.LINK, href, children: [leaf] } : leaf)
  }

  function beginItem(marker: string) {
    endLine()
    // A letter counts as a number only with a dot or bracket ("a."). Without one it can be a bullet in a symbol font.
    const isNumbered = /\d|[a-z][.)]/i.test(marker)
    line = { type: isNumbered ? NUMBERED_LIST : BULLETED_LIST, children: [] }
    // If a paragraph interrupts a numbered list, the next item starts a new list. `start` continues the numbers.
    const number = Number(marker.match(/\d+/g)?.at(-1))
    if (number > 1) line.start = String(number)
  }

  function endLine() {
    if (line?.children.length) {
      const { children, ...list } = line
      const previousBlock = blocks.at(-1)
      const item = { type: LIST_ITEM, children }
      if (!line.type.endsWith('-list')) blocks.push(line)
      else if (previousBlock?.type === line.type) previousBlock.children.push(item)
      else blocks.push({ ...list, children: [item] })
    }
    line = undefined
  }
}

function hasSameMarks(one: EditingText, other: EditingText) {
  const names = Object.keys(one)
  return names.length === Object.keys(other).length && names.every(name => name in other)
}

function getInnerFormat(element: HTMLElement, outerFormat: TextFormat): TextFormat {
  const { tagName, style } = element
  const href = tagName === 'A' ? element.getAttribute('href')?.trim() : undefined
  // Word processors set bold, italic and underline with styles, and some wrap everything in a <b> whose weight is
  // "normal".
  const has = (mark: string, matchingTags: RegExp, styleValue: string, matchingStyle: RegExp) =>
    styleValue
      ? matchingStyle.test(styleValue)
      : matchingTags.test(tagName) || outerFormat.marks[mark]
  return {
    type: lineTypes[tagName] ?? outerFormat.type,
    href: href && /^https?:\/\//i.test(href) ? href : outerFormat.href,
    keepsLineBreaks: outerFormat.keepsLineBreaks || tagName === 'PRE',
    marks: {
      bold: has('bold', /^(B|STRONG)$/, style.fontWeight, /bold|[6-9]00/),
      italic: has('italic', /^(I|EM)$/, style.fontStyle, /italic/),
      underline: !href && has('underline', /^U$/, style.textDecorationLine, /underline/),
    },
  }
}
