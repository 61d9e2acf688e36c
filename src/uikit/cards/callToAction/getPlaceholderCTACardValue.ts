import type { CTACardProps } from './ctaCardTypes'

/** The props of a card that is still loading. The texts determine how long the skeleton's bars are. */
export function getPlaceholderCTACardValue(variant?: CTACardProps['variant']): CTACardProps {
  const common = {
    variant,
    title: 'Sedang memuat title',
    description: 'Sedang memuat deskripsi',
    ctaButton: { text: 'Sedang memuat', url: '' },
    image: { src: '', width: 100, height: 100 },
    configs: new Set(['PLACEHOLDER']),
  }
  if (variant === 'horizontal') return common
  const price = { finalPrice: 100_000 }
  if (variant === 'vertical') return { ...common, price }
  return {
    ...common,
    price,
    subtitle: 'Sedang memuat subtitle',
    brand: {
      name: 'Sedang memuat nama brand',
      logo: { src: '', width: 100, height: 100 },
      info: 'Sedang memuat info brand',
    },
  }
}
