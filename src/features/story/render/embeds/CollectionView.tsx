import { useState } from 'react'
import { asRecord, asText } from '@/document/engine/readValue'
import { FollowHandler } from '@/features/sharing/FollowHandler'
import { useCollectionFollow } from '@/features/sharing/useCollectionFollow'
import { dialogs } from '@/platform/dialogs'
import { useTranslation } from '@/shell/texts'
import { CardNames } from '@/tracking/constants'
import { Button, CollectionSubscribeCard, ModalCard, Text, View } from '@/uikit'

interface Props {
  id: string
  /** The stored block. */
  collection: Readonly<Record<string, unknown>>
}

/** A series of stories, with a button to follow it. */
export function CollectionView({ id, collection }: Props) {
  const { t } = useTranslation()
  const [hasSubscribed, setHasSubscribed] = useState(false)
  const { follow, unfollow } = useCollectionFollow(id, {
    trackingData: { context: { card_name: CardNames.EMBED_COLLECTION, additional_info: id } },
    onFollowed: () => setHasSubscribed(true),
    onAlreadyFollowed: () =>
      dialogs.alert('Whoops', 'Kamu sudah mengikuti collection ini sebelumnya.'),
  })

  return (
    <View qaTag="collection-subscribe-section">
      <FollowHandler objectID={id} objectType="COLLECTION">
        {(toggle, isFollowing, isBusy) => (
          <>
            <CollectionSubscribeCard
              path={`/lorvanta-plus/${asText(collection.slug) ?? ''}`}
              data={{
                title: asText(collection.title),
                description: asText(collection.description) ?? '',
                image: asText(asRecord(collection.coverMedia)?.externalURL),
              }}
            />
            <View marginTop={8}>
              <Button
                block
                size="small"
                variant={isFollowing ? 'line' : 'primary'}
                disabled={isBusy}
                onClick={() => (isFollowing ? unfollow(toggle) : follow(toggle))}
              >
                {isFollowing ? t('common:followed', 'Diikuti') : t('common:follow', 'Ikuti')}
              </Button>
            </View>
          </>
        )}
      </FollowHandler>
      {hasSubscribed && (
        <ModalCard
          height={200}
          title={t('collection:success-subscribe-collection-app-title', 'Yeay, kamu berhasil!')}
          onClose={() => setHasSubscribed(false)}
          actions={{ proceed: { text: 'Ok', onClick: () => setHasSubscribed(false) } }}
        >
          <Text>
            {t(
              'collection:success-subscribe-collection-app-content',
              'Kamu bakal terima notifikasi tiap ada story baru.',
            )}
          </Text>
        </ModalCard>
      )}
    </View>
  )
}
