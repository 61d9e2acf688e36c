import { CTACard, getPlaceholderCTACardValue, Space } from '@/uikit'
import { picture } from '../secondPictures'

const card = {
  title: 'Paket berlangganan setahun',
  subtitle: 'Untuk pembaca baru',
  description: 'Baca semua laporan mendalam.\nBatalkan kapan saja.',
  image: { src: picture('pasar-a'), width: 800, height: 450 },
  price: { finalPrice: 100_000, oldPrice: 1_000_000 },
  brand: {
    name: 'Toko Sejahtera',
    logo: { src: picture('logo-toko'), width: 200, height: 100 },
    info: 'Iklan',
  },
  ctaButton: { text: 'Beli sekarang', url: '/plus' },
}
const variants = ['default', 'horizontal', 'vertical']

export default function FirstCTACards() {
  return (
    <Space direction="vertical" size={24}>
      {variants.map(variant => (
        <CTACard key={variant} {...card} variant={variant} />
      ))}
      <CTACard
        {...card}
        variant="vertical"
        customStyle={{ backgroundColor: '#0A2D44', primaryTextColor: '#ffffff' }}
        ctaButton={{ ...card.ctaButton, customStyle: { backgroundColor: '#DC1641' } }}
      />
      <CTACard {...card} variant="horizontal" image={undefined} />
      {variants.map(variant => (
        <CTACard key={variant} {...getPlaceholderCTACardValue(variant)} />
      ))}
    </Space>
  )
}
