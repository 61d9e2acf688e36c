/** After a drag the mouse or finger is released on some card. Without this the card would open. */
export function swallowNextClick(element: HTMLElement) {
  const swallow = (event: Event) => {
    event.preventDefault()
    event.stopPropagation()
  }
  const stop = () => element.removeEventListener('click', swallow, { capture: true })
  element.addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(stop, 50)
  // A busy browser may run the timer after the reader's next press, which must not be ignored.
  document.addEventListener('pointerdown', stop, { capture: true, once: true })
}
