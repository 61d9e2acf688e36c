/*
 * Shows one card's data in each layout, then with changed colours, without a picture, and as
 * placeholders. The samples share `card` and override single props, so a change to it reaches all
 * but the loading ones, whose props come from `getPlaceholderCTACardValue`.
 */
import { CTACard, getPlaceholderCTACardValue } from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * The final price is a tenth of the old one, a discount of 90 percent. The description holds a
 * line break, so it covers two lines.
 */
const card = {
  title: 'Paket berlangganan setahun',
  subtitle: 'Untuk pembaca baru',
  description: 'Baca semua laporan mendalam.\nBatalkan kapan saja.',
  image: { src: picture('pasar-a'), width: 800, height: 450 },
  price: { finalPrice: 100_000, oldPrice: 1_000_000 },
  brand: {
    name: 'Dapur Nusantara',
    logo: { src: picture('logo-dapurnusantara'), width: 300, height: 100 },
    info: 'Iklan',
  },
  ctaButton: { text: 'Beli sekarang', url: '/plus' },
}
const variants = ['default', 'horizontal', 'vertical']
const onDark = {
  backgroundColor: '#0A2D44',
  primaryTextColor: '#ffffff',
  secondaryTextColor: '#c5d3dd',
}

export default function FirstCTACards() {
  // Props after the spread win: `image={undefined}` removes the picture of `card`, and the
  // recoloured button first copies `ctaButton` to keep its text and URL.
  return (
    <>
      {variants.map(variant => (
        <Sample key={variant} name={`CTACard: ${variant}`}>
          <CTACard {...card} variant={variant} />
        </Sample>
      ))}
      <Sample name="CTACard: in colours of its own">
        <CTACard
          {...card}
          variant="vertical"
          customStyle={onDark}
          ctaButton={{ ...card.ctaButton, customStyle: { backgroundColor: '#DC1641' } }}
        />
      </Sample>
      <Sample name="CTACard: without a picture">
        <CTACard {...card} variant="horizontal" image={undefined} />
      </Sample>
      {variants.map(variant => (
        <Sample key={variant} name={`CTACard: ${variant}, while loading`}>
          <CTACard {...getPlaceholderCTACardValue(variant)} />
        </Sample>
      ))}
    </>
  )
}
