const references: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}

/** A text as markup that shows it, also between the quotes of an attribute. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"']/g, sign => references[sign])
