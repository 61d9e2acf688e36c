/** Parses CSS declarations into a record with camel-cased names. */
export function getStyleObjectFromString(text: string): Record<string, string> {
  // The filter drops the empty piece after a final semicolon, and pieces without a colon.
  const declarations = text
    .split(';')
    .map(declaration => declaration.split(':'))
    .filter(([name, value]) => name !== '' && value !== undefined)
    .map(([name, value]) => [camelCase(name.trim()), value.replace('!important', '').trim()])
  // If a property occurs twice, the later value wins.
  return Object.fromEntries(declarations)
}

/**
 * "background-color" becomes "backgroundColor", and "-webkit-box" becomes "WebkitBox".
 */
function camelCase(name: string) {
  const [first, ...others] = name.split('-')
  return first + others.map(piece => piece.charAt(0).toUpperCase() + piece.slice(1)).join('')
}
