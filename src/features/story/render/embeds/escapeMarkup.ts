const references: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}

/** Escapes a text for HTML, also inside a quoted attribute. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"']/g, sign => references[sign])
