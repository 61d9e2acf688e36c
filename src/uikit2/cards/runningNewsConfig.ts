import type { TextSize } from '../primitives/textTables'

interface RunningNewsLayout {
  titleSize: TextSize
  /** The position of the notification button. */
  bell?: 'top' | 'bottom'
  hasLogo: boolean
  hasLastUpdate: boolean
  hasPeriod: boolean
  /** Whether the picture has the aspect ratio `media.ratio`. Otherwise, or without `media.ratio`, it is square. */
  keepsRatio: boolean
}

export const RunningNewsCardConfigMap = {
  'main-header': {
    titleSize: 'display-semilarge',
    bell: 'bottom',
    hasLogo: true,
    hasLastUpdate: true,
    hasPeriod: false,
    keepsRatio: true,
  },
  'compartment-header': {
    titleSize: 'display-medium',
    bell: 'top',
    hasLogo: true,
    hasLastUpdate: false,
    hasPeriod: false,
    keepsRatio: false,
  },
  card: {
    titleSize: 'extra-large',
    bell: undefined,
    hasLogo: false,
    hasLastUpdate: false,
    hasPeriod: true,
    keepsRatio: false,
  },
} satisfies Record<string, RunningNewsLayout>

export type RunningNewsVariant = keyof typeof RunningNewsCardConfigMap
