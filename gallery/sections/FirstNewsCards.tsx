/*
 * Renders NewsCard in its variants from one table, where each entry holds the props that differ
 * from the defaults. A single story is the base of the entries with content, and an empty builder
 * stands in for those that are loading. The component turns the table into samples, then adds
 * CardContent on its own with the same story and footer.
 */
import { CardContent, NewsCard, NewsCardFooter, NewsContentDataBuilderV2 } from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * The entries below extend this value again and again, which works only if a builder call returns
 * a new value and leaves this one unchanged; otherwise a label such as 'PINNED' would carry over
 * to later cards. The offset fixes the moment at 01:00 UTC whatever zone the device is in.
 */
const story = NewsContentDataBuilderV2()
  .setTitle('Pasar terapung Lok Baintan kembali ramai setelah jalan baru dibuka')
  .setPath('/sari/pasar-terapung')
  .setAuthorName('Sari Wulandari')
  .setAuthorPath('/sari')
  .setAuthorProfilePicture(picture('potret-sari'))
  .addAuthorFlags('VERIFIED')
  .setPrice('Rp25.000')
  .setDate(new Date('2026-03-02T08:00:00+07:00'))
const image = { src: picture('pasar-a'), width: 1200, height: 800 }
const loading = NewsContentDataBuilderV2().addConfig('PLACEHOLDER')
/**
 * Four addresses in one src, used where a card gets a list instead of a single picture.
 */
const gallery = ['pasar-a', 'pantai-b', 'hutan-c', 'kota-d'].map(picture)

/**
 * Only likes have a count here, although the footer offers both likes and comments.
 */
const footer = (
  <NewsCardFooter
    action={new Set(['LIKE', 'COMMENT'])}
    counts={new Map([['LIKE', 12_000]])}
    date="2 Mar 2026"
  />
)
const draftFooter = (
  <NewsCardFooter
    config={new Set(['DRAFT CONTENT'])}
    action={new Set(['EDIT', 'DELETE', 'INFO'])}
    date="2 Mar 2026"
  />
)

/**
 * The key of an entry is its caption, React key and qaTag at once, so renaming one also changes
 * the tag by which the card can be found. The samples appear in the order written here.
 */
const cards = {
  'regular, with NewsCardFooter': { content: story, footer },
  'a draft': { content: story.addLabel('PUBLISHED'), footer: draftFooter },
  'labels and a poll': {
    content: story.addLabel('PINNED').addLabel('MEMBER ONLY').addConfig('HAS POLLING'),
  },
  'by a reader, with a video': {
    content: story.setAuthorLabel('UGC').addConfig('HIDE AVATAR').addConfig('HAS VIDEO'),
  },
  'live, with a disturbing picture': {
    content: story.addConfig('DISTURBING IMAGE').addConfig('LIVE'),
  },
  'embedded, with a price': {
    content: story.addConfig('EMBED').addConfig('ROUNDED').addConfig('SHOW PRICE'),
  },
  small: { content: story.addConfig('HAS GALLERY'), variant: 'SMALL' },
  big: { content: story.addLabel('HEADLINE').addConfig('HAS VIDEO'), variant: 'BIG' },
  'big, in full width': { content: story.addConfig('FULL WIDTH'), variant: 'BIG' },
  'big, with a gallery': { content: story, variant: 'BIG', image: { src: gallery } },
  'big, for adults': { content: story.addConfig('ADULT CONTENT'), variant: 'BIG' },
  hero: { content: story.addLabel('FEATURED'), variant: 'HERO' },
  'wide hero without a picture': { content: story, variant: 'HERO', image: { ratio: 'wide' } },
  'regular, while loading': { content: loading },
  'small, while loading': { content: loading, variant: 'SMALL' },
  'big, while loading': { content: loading, variant: 'BIG' },
  'hero, while loading': { content: loading, variant: 'HERO' },
}

export default function FirstNewsCards() {
  // The entry is spread after image, so its own image wins. It replaces the whole object without
  // merging: with { ratio: 'wide' } the card gets no src, width or height at all.
  return (
    <>
      {Object.entries(cards).map(([name, card]) => (
        <Sample key={name} name={`NewsCard: ${name}`}>
          <NewsCard image={image} qaTag={name} {...card} />
        </Sample>
      ))}
      <Sample name="CardContent by itself, in a serif face">
        <CardContent content={story} titleTextFamily="serif" footer={footer} />
      </Sample>
    </>
  )
}
