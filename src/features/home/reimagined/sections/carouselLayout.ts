export const carouselStyle = { paddingHorizontal: 20, gap: 12 }

export const CAROUSEL_CARD_WIDTH = 280

/** That of a picture card and of a skeleton. No neighbour may be higher. */
export const CAROUSEL_CARD_HEIGHT = (CAROUSEL_CARD_WIDTH * 7) / 5

/** A card alone takes the whole row. */
export function getCarouselCardWidth(count: number, windowWidth: number) {
  return count === 1 ? windowWidth - 40 : CAROUSEL_CARD_WIDTH
}
