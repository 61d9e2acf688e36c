import type { CTACard } from '@/core/data/types'
import { convertURLToRoutePath } from '@/navigation/convertURLToRoutePath'
import type { CTACardProps } from '@/uikit'

/** The kit's props for a card. Undefined if the card lacks data that its layout needs. */
export function convertGqlCTACardDataToCTACardProps(card: CTACard): CTACardProps | undefined {
  const { imageCover, brand } = card
  switch (card.type) {
    case 'DEFAULT':
      if (!brand) return undefined
      return {
        ...commonProps(card),
        variant: 'default',
        subtitle: card.subtitle || undefined,
        image: pictureOf(imageCover, 480, 320),
        brand: {
          name: brand.name ?? '',
          logo: pictureOf(brand.logo, 480, 320) ?? { src: '' },
          info: brand.description || undefined,
        },
        price: priceOf(card),
      }
    case 'VERTICAL':
      if (!imageCover) return undefined
      return {
        ...commonProps(card),
        variant: 'vertical',
        image: pictureOf(imageCover, 480, 480),
        price: priceOf(card),
      }
    case 'HORIZONTAL':
      return {
        ...commonProps(card),
        variant: 'horizontal',
        image: pictureOf(imageCover, 480, 480),
      }
    default:
      return undefined
  }
}

function commonProps(card: CTACard): CTACardProps {
  const { buttonAttributes: button } = card
  return {
    title: card.title ?? '',
    description: card.description || undefined,
    ctaButton: {
      text: button?.title ?? '',
      url: button?.url ? convertURLToRoutePath(button.url) : undefined,
      customStyle: {
        backgroundColor: button?.color ?? undefined,
        textColor: button?.textColor ?? undefined,
      },
    },
    customStyle: {
      backgroundColor: card.backgroundColor ?? undefined,
      primaryTextColor: card.primaryTextColor ?? undefined,
      secondaryTextColor: card.secondaryTextColor ?? undefined,
    },
  }
}

const pictureOf = (media: CTACard['imageCover'], width: number, height: number) =>
  media
    ? {
        src: media.externalURL ?? '',
        width: media.width || width,
        height: media.height || height,
      }
    : undefined

function priceOf({ price, normalPrice }: CTACard) {
  const finalPrice = unitsOf(price)
  return finalPrice === undefined ? undefined : { finalPrice, oldPrice: unitsOf(normalPrice) }
}

function unitsOf(money: CTACard['price']) {
  const units = Number.parseInt(String(money?.units), 10)
  return Number.isNaN(units) ? undefined : units
}
