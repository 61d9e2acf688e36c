import { settings } from '@/settings'

export enum AdName {
  HOMEPAGE_MARKETING = 0,
  HOMEPAGE_BANNER = 1,
  VIDEO_STORY_NATIVE = 2,
}

export interface AdConfig {
  /** Starts with `PREFIX_AD_UNIT_ID`. */
  adUnitID: string
  options: { adSizes?: string; templateIDs?: string[] }
}

export const PREFIX_AD_UNIT_ID = `/${settings.PUBLIC_AD_UNIT_ID}`

interface AdUnit extends Pick<AdConfig, 'options'> {
  production: string
  staging: string
}

const units: Record<AdName, AdUnit> = {
  [AdName.HOMEPAGE_MARKETING]: {
    production: '/UI3-APPS-HOMEPAGE-MARKETING',
    staging: '/APPS-M-HEADLINE-MARKETING',
    options: { adSizes: '320x320' },
  },
  [AdName.HOMEPAGE_BANNER]: {
    production: '/UI3-APPS-HOMEPAGE-MARKETING-BANNER',
    staging: '/smart-banner-test',
    options: { adSizes: '700x90' },
  },
  [AdName.VIDEO_STORY_NATIVE]: {
    production: '/UI3-APPS-VIDEO-STORIES',
    staging: '/UI3-APPS-VIDEOSTORY',
    options: { templateIDs: ['12348519', '12348783', '12358618'] },
  },
}

/** Only staging builds show test ads. */
export function getAdConfig(adName: AdName): AdConfig | null {
  const unit = units[adName]
  if (!unit) return null
  const path =
    settings.RELEASE_STAGE === 'staging'
      ? `/lrv-testing${unit.staging}`
      : `/UI3-APPS${unit.production}`
  return { adUnitID: PREFIX_AD_UNIT_ID + path, options: unit.options }
}
