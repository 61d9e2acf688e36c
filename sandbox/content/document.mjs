/** Builders for the stored form of a story document. */

const leaf = (text, marks = []) => ({
  object: 'leaf',
  text,
  marks: marks.map(type => ({ object: 'mark', type })),
})

const text = leaves => ({ object: 'text', leaves })

export const block = (type, nodes = [], data = {}) => ({ object: 'block', type, data, nodes })

export const voidBlock = (type, data) => block(type, [text([leaf('')])], data)
export const galleryBlock = ({ id: galleryID, galleryMedias }) =>
  voidBlock('gallery', { galleryID, galleryMedias })

/** Converts **bold**, _italic_, __underline__ and [text](address). Everything else stays plain text. */
export function inlines(written) {
  const pattern = /\*\*(.+?)\*\*|__(.+?)__|\b_(.+?)_\b|\[(.+?)\]\((\S+?)\)/g
  const nodes = []
  let leaves = []
  let end = 0
  for (const match of written.matchAll(pattern)) {
    if (match.index > end) leaves.push(leaf(written.slice(end, match.index)))
    end = match.index + match[0].length
    const [, bold, underline, italic, label, href] = match
    if (!label) {
      leaves.push(leaf(bold ?? underline ?? italic, [marksOf(bold, underline)]))
      continue
    }
    const link = { object: 'inline', type: 'link', data: { href }, nodes: [text([leaf(label)])] }
    nodes.push(text(leaves.length > 0 ? leaves : [leaf('')]), link)
    leaves = []
  }
  if (end < written.length || leaves.length === 0) leaves.push(leaf(written.slice(end)))
  return [...nodes, text(leaves)]
}

const marksOf = (bold, underline) => (bold ? 'bold' : underline ? 'underline' : 'italic')

export const paragraph = written => block('paragraph', inlines(written))
export const title = written => block('heading-large', inlines(written))
export const heading = written => block('heading-medium', inlines(written))
export const minorHeading = written => block('heading-minor-subtitle', inlines(written))

export const figure = (image, caption = image.title, { blur = false, size = 'fullWidth' } = {}) =>
  block(
    'figure',
    [
      voidBlock('image', blur ? { image, blur } : { image }),
      ...(caption ? [block('caption', inlines(caption))] : []),
    ],
    { size },
  )

const item = entry =>
  block(
    'list-item',
    Array.isArray(entry) ? [...inlines(entry[0]), bullets(entry.slice(1))] : inlines(entry),
  )
export const bullets = items => block('bulleted-list', items.map(item))
export const numbers = (items, start) =>
  block('numbered-list', items.map(item), start ? { start: String(start) } : {})

export const quote = (words, author) =>
  block('quote', [
    block('quote-content', inlines(words)),
    ...(author ? [block('quote-author', inlines(author))] : []),
  ])
export const bigQuote = words => block('big-quote', [block('big-quote-content', inlines(words))])

export const stored = nodes => JSON.stringify({ document: { nodes } })

export const documentOf = (id, nodes, type = 'SLATEJS') => ({
  __typename: 'Document',
  id: `document-${id}`,
  type,
  document: typeof nodes === 'string' ? nodes : stored(nodes),
})

/** A reply that begins with a mention of the other user. */
export const addressed = (id, { id: userID, name, username }, words) =>
  documentOf(id, [
    block('paragraph', [
      text([leaf('')]),
      {
        object: 'inline',
        type: 'comment-mention',
        data: { id: userID, name, username },
        nodes: [text([leaf(name)])],
      },
      text([leaf(` ${words}`)]),
    ]),
  ])

export const plain = (id, words) => documentOf(id, [paragraph(words)])
