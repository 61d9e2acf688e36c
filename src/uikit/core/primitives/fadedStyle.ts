/**
 * The style of a disabled button. With the style `opacity` Android would fade the text and the background one by one, so
 * that the background shines through the text. The filter fades the button as a whole.
 */
export const fadedStyle = { filter: 'opacity(0.5)' }
