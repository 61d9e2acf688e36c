import { NewsCard, NewsCardFooter, NewsContentDataBuilderV2, Separator, Space, View } from '@/uikit'
import { picture } from '../secondPictures'

const story = NewsContentDataBuilderV2()
  .setTitle('Pasar terapung Lok Baintan kembali ramai setelah jalan baru dibuka')
  .setPath('/sari/pasar-terapung')
  .setAuthorName('Sari Wulandari')
  .setAuthorPath('/sari')
  .setAuthorProfilePicture(picture('potret-sari'))
  .addAuthorFlags('VERIFIED')
  .setDate(new Date('2026-03-02T08:00:00+07:00'))
const image = { src: picture('pasar-a'), width: 1200, height: 800 }
const loading = NewsContentDataBuilderV2().addConfig('PLACEHOLDER')
const gallery = ['pasar-a', 'pantai-b', 'hutan-c', 'kota-d'].map(picture)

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

const cards = {
  footer: { content: story, footer },
  draft: { content: story.addLabel('PUBLISHED'), footer: draftFooter },
  regular: { content: story.addLabel('PINNED').addLabel('MEMBER ONLY').addConfig('HAS POLLING') },
  ugc: {
    content: story.setAuthorLabel('UGC').addConfig('HIDE AVATAR').addConfig('HAS VIDEO'),
  },
  disturbing: { content: story.addConfig('DISTURBING IMAGE').addConfig('LIVE') },
  embedded: {
    content: story.addConfig('EMBED').addConfig('ROUNDED').addConfig('SHOW PRICE'),
  },
  small: { content: story.addConfig('HAS GALLERY'), variant: 'SMALL' },
  big: { content: story.addLabel('HEADLINE').addConfig('HAS VIDEO'), variant: 'BIG' },
  gallery: { content: story, variant: 'BIG', image: { src: gallery } },
  adult: { content: story.addConfig('ADULT CONTENT'), variant: 'BIG' },
  hero: { content: story.addLabel('FEATURED'), variant: 'HERO' },
  wideHero: { content: story, variant: 'HERO', image: { ratio: 'wide' } },
  loading: { content: loading },
  loadingSmall: { content: loading, variant: 'SMALL' },
  loadingBig: { content: loading, variant: 'BIG' },
  loadingHero: { content: loading, variant: 'HERO' },
}

export default function FirstNewsCards() {
  return (
    <Space direction="vertical" size="small">
      {Object.entries(cards).map(([name, card]) => (
        <View key={name}>
          <NewsCard image={image} qaTag={name} {...card} />
          <Separator />
        </View>
      ))}
      <View marginX={12}>
        <NewsCard image={image} variant="BIG" content={story.addConfig('FULL WIDTH')} />
      </View>
    </Space>
  )
}
