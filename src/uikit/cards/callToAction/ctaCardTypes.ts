import type { PaletteName } from '../../core/theme/colors'

interface Picture {
  src: string
  width?: number
  height?: number
}

export interface CTACardProps {
  /** The layout. Without one nothing is rendered. */
  variant?: 'default' | 'horizontal' | 'vertical' | (string & {})
  title: string
  description?: string
  /** Only shown by the default layout. */
  subtitle?: string
  image?: Picture
  /** In whole rupiah. */
  price?: { finalPrice: number; oldPrice?: number }
  /** Only shown by the default layout. */
  brand?: { name: string; logo: Picture; info?: string }
  ctaButton: {
    text: string
    /** A path inside the app. */
    url?: string
    onClick?: () => void
    customStyle?: { backgroundColor?: string; textColor?: string }
  }
  /** Colours such as "#FFFFFF", which come with the content. */
  customStyle?: {
    backgroundColor?: string
    primaryTextColor?: string
    secondaryTextColor?: string
  }
  /** "PLACEHOLDER" renders a skeleton. */
  configs?: ReadonlySet<string>
}

/** The skeleton's colours, as palette names. */
export const placeholderStyle = {
  backgroundColor: 'white',
  textColor: 'gray30',
  imageColor: 'gray40',
} satisfies Record<string, PaletteName>

export const isPlaceholder = ({ configs }: Pick<CTACardProps, 'configs'>) =>
  Boolean(configs?.has('PLACEHOLDER'))
