// The editor page imports this file, too, so it must not import React Native.
import { ElementType } from '@/document/ElementType'

export const StatusToolbar = {
  ACTIVE: 'ACTIVE',
  DISABLED: 'DISABLED',
  INACTIVE: 'INACTIVE',
  DANGER: 'DANGER',
} as const

export type StatusToolbar = keyof typeof StatusToolbar

export const ToolbarActions = {
  BOLD: 'bold',
  INSERT_IMAGE: 'insert-image',
  ITALIC: 'italic',
  LINK: 'link',
  OL: 'numbered-list',
  QUOTE: 'quote',
  UL: 'bulleted-list',
  UNDERLINE: 'underline',
  REJECTED_INFO: 'rejected-info',
  HEADING_LARGE: 'heading-large',
  HEADING_MEDIUM: 'heading-medium',
  HEADING_MINOR: 'heading-minor-subtitle',
  PARAGRAPH: 'paragraph',
  TEXT_FORMAT: 'text-format',
} as const

type Actions = typeof ToolbarActions
export type FormatAction = Actions['BOLD' | 'ITALIC' | 'UNDERLINE' | 'LINK' | 'QUOTE' | 'UL' | 'OL']
export type HeadingAction = Actions['HEADING_MEDIUM' | 'HEADING_MINOR' | 'PARAGRAPH']
export type ToolbarButton = FormatAction | Actions['TEXT_FORMAT' | 'INSERT_IMAGE' | 'REJECTED_INFO']

export interface ToolbarEntry {
  icon: string
  status: StatusToolbar
  /** "quote" and "text-format" only: the block type at the selection. */
  variant?: string | null
}

export type ToolbarStatusMap = Partial<Record<ToolbarButton, ToolbarEntry>>

const { HEADING_LARGE, HEADING_MEDIUM, HEADING_MINOR_SUBTITLE, PARAGRAPH } = ElementType
const textFormats: string[] = [HEADING_LARGE, HEADING_MEDIUM, HEADING_MINOR_SUBTITLE, PARAGRAPH]

export const isTextFormatVariants = (type: string) => textFormats.includes(type)

export const isQuoteFormatVariants = (type: string) =>
  type === ElementType.QUOTE || type === ElementType.BIG_QUOTE

/** The state of each button for a selection in a block of this type. "default" means that nothing is selected. */
export function configsToolbar(blockType: string): Record<ToolbarButton, ToolbarEntry> {
  const isQuote = isQuoteFormatVariants(blockType)
  const isText = isTextFormatVariants(blockType)
  const isBody = isQuote || (isText && blockType !== HEADING_LARGE)
  const bodyStatus = availableIf(isBody)
  const bodyOrCaptionStatus = availableIf(isBody || blockType === ElementType.IMAGE_CAPTION)
  return {
    bold: { icon: 'bold-1', status: bodyOrCaptionStatus },
    'insert-image': { icon: 'add_photo', status: bodyStatus },
    italic: { icon: 'italic-1', status: availableIf(blockType !== 'default') },
    link: { icon: 'link-2', status: bodyStatus },
    'numbered-list': { icon: 'list_numbered', status: bodyStatus },
    quote: { icon: 'quote-1', status: bodyStatus, variant: isQuote ? blockType : null },
    'bulleted-list': { icon: 'list_bulleted', status: bodyStatus },
    underline: { icon: 'underline-1', status: bodyOrCaptionStatus },
    'rejected-info': { icon: 'info', status: StatusToolbar.DANGER },
    'text-format': { icon: 'text-fields', status: bodyStatus, variant: isText ? blockType : null },
  }
}

const availableIf = (isAvailable: boolean) =>
  isAvailable ? StatusToolbar.INACTIVE : StatusToolbar.DISABLED
