import { settings } from '@/settings'
import type { PaletteName } from '@/uikit'

// The promotion is a floating button and a banner. They invite readers to follow the newsroom's channel in a messenger
// app.

export const PROMOTION_LINK_URL = settings.PROMOTION_LINK_URL
export const PROMOTION_BUTTON_TEXT = 'Follow WhatsApp Channel lorvanta'
export const PROMOTION_BUTTON_BACKGROUND: PaletteName = 'cyanDark'
export const PROMOTION_BANNER_ICON_NAME = 'sosmed-whatsapp-green'
export const PROMOTION_BANNER_TEXT = 'lorvanta Hadir di WhatsApp Channel'
export const PROMOTION_BANNER_BUTTON_TEXT = 'Follow'
export const PROMOTION_BANNER_BACKGROUND: PaletteName = 'cyanLightest'
