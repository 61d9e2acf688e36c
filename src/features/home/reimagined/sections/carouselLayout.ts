/** Stands behind each card, also the last. */
export const CAROUSEL_GAP = 12

export const carouselStyle = { paddingLeft: 20, paddingRight: 20 - CAROUSEL_GAP }

export const CAROUSEL_CARD_WIDTH = 280

/** That of a picture card and of a skeleton. No neighbour may be higher. */
export const CAROUSEL_CARD_HEIGHT = (CAROUSEL_CARD_WIDTH * 7) / 5

/** A card alone takes the whole row. */
export function getCarouselCardWidth(count: number, windowWidth: number) {
  return count === 1 ? windowWidth - 40 : CAROUSEL_CARD_WIDTH
}
