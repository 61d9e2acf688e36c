interface Stoppable {
  stopPropagation?: () => void
  preventDefault?: () => void
}

/** Keeps a tap from the touchable areas around the one that it hit. */
export function stopEvent(event: Stoppable | undefined) {
  event?.stopPropagation?.()
  event?.preventDefault?.()
}
