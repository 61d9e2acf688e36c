export const capitalizeText = (text: string) =>
  text
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')

/** "DetailStory" becomes "detail_story". Each capital letter starts a word. */
export const snakeCase = (text: string) =>
  text
    .replace(/\W+/g, ' ')
    .split(/ |\B(?=[A-Z])/)
    .join('_')
    .toLowerCase()
