/** After a drag the mouse or finger leaves on some card, which must not open. */
export function swallowNextClick(element: HTMLElement) {
  const swallow = (event: Event) => {
    event.preventDefault()
    event.stopPropagation()
  }
  const stop = () => element.removeEventListener('click', swallow, { capture: true })
  element.addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(stop, 50)
  // A busy browser may run that later than the reader's next press, which counts.
  document.addEventListener('pointerdown', stop, { capture: true, once: true })
}
