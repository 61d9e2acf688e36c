import { settings } from '@/settings'
import type { PaletteName } from '@/uikit'

/** Invites readers to follow the newsroom's channel in a messenger app, by a floating button and a banner. */
export const PROMOTION_LINK_URL = settings.PROMOTION_LINK_URL
export const PROMOTION_BUTTON_TEXT = 'Follow WhatsApp Channel lorvanta'
export const PROMOTION_BUTTON_BACKGROUND: PaletteName = 'cyanDark'
export const PROMOTION_BANNER_ICON_NAME = 'sosmed-whatsapp-green'
export const PROMOTION_BANNER_TEXT = 'lorvanta Hadir di WhatsApp Channel'
export const PROMOTION_BANNER_BUTTON_TEXT = 'Follow'
export const PROMOTION_BANNER_BACKGROUND: PaletteName = 'cyanLightest'
