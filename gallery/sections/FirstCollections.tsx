/*
 * Shows collection cards in a container, one for each flag, then a single paid card with a width
 * of its own, and the subscribe card with data and as a placeholder. The cards outside the
 * subscribe sample share `data`, so they differ only by their flags, paths and width.
 */
import { CollectionCard, CollectionContainer, CollectionSubscribeCard, Heading } from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

const data = {
  image: picture('hutan-c'),
  footer: { title: 'Hutan terakhir di Jawa', storyCount: 12, price: 'Rp25.000' },
}
/**
 * Keyed by the part of the card that it belongs to. Only the cards in the container get it.
 */
const paths = new Map([['IMAGE', '/collections/hutan']])

export default function FirstCollections() {
  // The flags are plain strings, so their spelling matters: 'FIXED WIDTH' has a space. Each card
  // in the container combines it with its own flag, while the container gets `fixedWidth`
  // separately.
  return (
    <>
      <Sample name="CollectionContainer with a card for each flag" isWide>
        <CollectionContainer
          elements={new Map([['HEADER', <Heading key="head">lorvantaPLUS</Heading>]])}
          configs={{ showSeparator: true, loadMorePath: '/collections', fixedWidth: true }}
        >
          {['PINNED', 'NEW', 'UPDATED', 'PLACEHOLDER'].map(flag => (
            <CollectionCard
              key={flag}
              data={data}
              paths={paths}
              config={new Set([flag, 'FIXED WIDTH'])}
            />
          ))}
        </CollectionContainer>
      </Sample>
      <Sample name="CollectionCard: paid and new">
        <CollectionCard data={data} config={new Set(['PAID', 'NEW'])} width={140} />
      </Sample>
      <Sample name="CollectionSubscribeCard, also while loading">
        <CollectionSubscribeCard
          path="/collections/hutan"
          data={{
            title: 'Hutan terakhir di Jawa',
            description: 'Dua belas laporan dari lereng yang masih hijau, ditulis selama setahun.',
            image: picture('hutan-c'),
          }}
        />
        <CollectionSubscribeCard config={new Set(['PLACEHOLDER'])} />
      </Sample>
    </>
  )
}
