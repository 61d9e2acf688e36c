/**
 * Whether a scroll area at this place will follow the drag. A browser scrolls it while the areas
 * around it still hear of the finger's moves.
 */
export function scrollsUnder(target: unknown, distance: number) {
  for (let element = target as Element | null; element; element = element.parentElement) {
    const room = element.scrollHeight - element.clientHeight
    const scrolls = room > 1 && /auto|scroll/.test(getComputedStyle(element).overflowY)
    if (scrolls && (distance > 0 ? element.scrollTop > 0 : element.scrollTop < room - 1))
      return true
  }
  return false
}
