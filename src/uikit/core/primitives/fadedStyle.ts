/**
 * The style of a disabled button. The filter changes no colour, but makes Android fade the button as a whole. Otherwise
 * the text and the background are faded one by one, and the background shines through the text, which is hard to read.
 */
export const fadedStyle = { opacity: 0.5, filter: 'brightness(1)' }
