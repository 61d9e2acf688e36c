import { seeded } from '../pictures/random.mjs'
import {
  bigQuote,
  bullets,
  figure,
  galleryBlock,
  heading,
  numbers,
  paragraph,
  quote,
  title,
} from './document.mjs'
import { fill } from './fill.mjs'
import { picture } from './media.mjs'

/**
 * Title and lead picture, then the plot's paragraphs in their order, with headings, quotes, pictures and lists
 * between them.
 */
export function composeBody({
  plot,
  values,
  slug,
  storyTitle,
  leadText,
  leadMedia,
  related,
  gallery,
}) {
  const random = seeded(`${slug} body`)
  const filled = text => fill(text, values)
  const skipped = random.shuffle(plot.paragraphs.map((_, index) => index).slice(2)).slice(0, 2)
  const paragraphs = plot.paragraphs.filter((_, index) => !skipped.includes(index)).map(filled)
  const nodes = [title(storyTitle), figure(leadMedia, leadMedia.title)]
  nodes.push(paragraph(`**${values.kota}** — ${leadText}`))
  if (gallery) nodes.push(galleryBlock(gallery))
  const breaks = [Math.ceil(paragraphs.length / 3), Math.ceil((paragraphs.length * 2) / 3)]
  paragraphs.forEach((text, index) => {
    if (breaks.includes(index)) {
      nodes.push(heading(filled(plot.heads[breaks.indexOf(index)])))
    }
    nodes.push(paragraph(text))
    if (index === breaks[0]) nodes.push(...middleBreak({ plot, filled, random, slug }))
  })
  if (plot.list && random.chance(0.6)) {
    const [name, items] = plot.list
    nodes.push(
      heading(filled(name)),
      random.chance(0.3) ? numbers(items.map(filled)) : bullets(items.map(filled)),
    )
  }
  if (related) {
    nodes.push(paragraph(`Baca juga: [${related.title}](${related.address})`))
  }
  return nodes
}

function middleBreak({ plot, filled, random, slug }) {
  const [words, author] = plot.quote
  if (random.chance(0.35)) return [bigQuote(filled(words))]
  if (random.chance(0.5)) return [quote(filled(words), filled(author))]
  return [figure(picture(`${plot.scene}-${slug.slice(-5)}-dua`), filled(plot.captions.at(-1)))]
}
