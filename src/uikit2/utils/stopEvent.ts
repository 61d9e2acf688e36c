interface Stoppable {
  stopPropagation?: () => void
  preventDefault?: () => void
}

/** Stops a tap from reaching the touchable areas around the one that was tapped. */
export function stopEvent(event: Stoppable | undefined) {
  event?.stopPropagation?.()
  event?.preventDefault?.()
}
