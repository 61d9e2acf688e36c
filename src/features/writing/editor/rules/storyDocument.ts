import type { Media } from '@/core/data/types'
import { ElementType } from '@/document/ElementType'
import {
  type EditingElement,
  type EditingNode,
  getEditingText,
  isEditingText,
} from '@/document/editingNodes'
import type { Cover, StoryValue } from '../bridge/messages'
import { MAX_TITLE_LENGTH } from './limits'

export const EMPTY_TITLE_NODE = { type: ElementType.HEADING_LARGE, children: [{ text: '' }] }
export const EMPTY_PARAGRAPH_NODE = { type: ElementType.PARAGRAPH, children: [{ text: '' }] }

const WORDS_PER_MINUTE = 200

const mediaBlocks: string[] = [
  ElementType.FIGURE,
  ElementType.YOUTUBE,
  ElementType.FACEBOOK_VIDEO,
  ElementType.INTERNAL_VIDEO,
]

const textBlocks: string[] = [
  ElementType.HEADING_MEDIUM,
  ElementType.PARAGRAPH,
  ElementType.QUOTE,
  ElementType.BIG_QUOTE,
]

export function getUncutTitle(value: StoryValue) {
  const heading = value.find(({ type }) => type === ElementType.HEADING_LARGE)
  return heading ? getEditingText(heading) : ''
}

export const getTitle = (value: StoryValue) =>
  getUncutTitle(value).slice(0, MAX_TITLE_LENGTH).trim()

/** Returns a function that looks for an element at any depth. */
export const hasElement = (matches: (element: EditingElement) => boolean) =>
  function hasMatch(nodes: EditingNode[]): boolean {
    return nodes.some(node => !isEditingText(node) && (matches(node) || hasMatch(node.children)))
  }

/** The chosen cover, or the text's first picture or video if no cover was chosen or the chosen one was deleted. */
export function getCoverID(value: StoryValue, { coverID, isCoverApart }: Cover) {
  const isCoverAvailable = coverID && (isCoverApart || hasMedia(value, coverID))
  return isCoverAvailable ? coverID : value.map(mediaIDOf).find(Boolean)
}

export const hasMedia = (value: StoryValue, mediaID: string) =>
  value.some(block => mediaIDOf(block) === mediaID)

export const removeEmptyBlocks = (value: StoryValue) =>
  value.filter(block => !textBlocks.includes(block.type) || getEditingText(block) !== '')

export const removeLoadingImage = (value: StoryValue) =>
  value.filter(block => getImageFromFigure(block)?.loading !== true)

/** Returns the text from which the reading time is calculated: the first text node of each block. */
export const fllatenStoryText = ({ value }: { value: StoryValue }) =>
  value
    .map(({ children: [first] }) => (first && isEditingText(first) ? first.text : ''))
    .filter(Boolean)
    .join(' ')

export const readingTimeGenerator = (text: string, wordsPerMinute = WORDS_PER_MINUTE) =>
  Math.ceil((text.match(/[^ \n\r\t]+/g)?.length ?? 0) / wordsPerMinute)

const getImageFromFigure = ({ type, children }: EditingElement) =>
  type === ElementType.FIGURE
    ? children.find((child): child is EditingElement => child.type === ElementType.IMAGE)
    : undefined

function mediaIDOf(block: EditingElement) {
  if (!mediaBlocks.includes(block.type)) return undefined
  if (block.type === ElementType.INTERNAL_VIDEO) return block.posterMediaID as string | undefined
  const media = block.type === ElementType.FIGURE ? getImageFromFigure(block)?.image : block.media
  return (media as Media | null | undefined)?.id
}
