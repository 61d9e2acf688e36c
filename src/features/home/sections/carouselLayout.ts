export const carouselStyle = { paddingHorizontal: 20, gap: 12 }

export const CAROUSEL_CARD_WIDTH = 280

/** A card alone takes the whole row. */
export function getCarouselCardWidth(count: number, windowWidth: number) {
  return count === 1 ? windowWidth - 40 : CAROUSEL_CARD_WIDTH
}
