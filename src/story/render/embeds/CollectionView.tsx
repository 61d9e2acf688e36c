/*
 * Shows a collection's card with a button that follows or unfollows it. FollowHandler supplies the
 * toggle, the current status and whether a request is running; the button picks follow or unfollow
 * by that status and hands it the toggle. Success at following opens a modal card, kept in local
 * state. When the server's answer shows that the status on screen was out of date, the Apollo
 * cache is corrected instead.
 */
import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { asRecord, asText } from '@/document/engine/readValue'
import { FollowHandler } from '@/features/sharing/FollowHandler'
import { updateFollowingStatusCache } from '@/features/sharing/updateFollowingStatusCache'
import { dialogs } from '@/platform/dialogs'
import { useTranslation } from '@/shell/texts'
import { CardNames, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, CollectionSubscribeCard, ModalCard, Text, View } from '@/uikit'

interface Props {
  id: string
  /** As its story stores it. */
  collection: Readonly<Record<string, unknown>>
}

/** A series of stories, which the reader can follow from here. */
export function CollectionView({ id, collection }: Props) {
  const { t } = useTranslation()
  const { cache } = useApolloClient()
  const [hasSubscribed, setHasSubscribed] = useState(false)
  const { trackEvent } = useTracking({
    context: { card_name: CardNames.EMBED_COLLECTION, additional_info: id },
  })
  // Shared by FollowHandler and the cache correction, so that both speak of the same object. The
  // const assertion keeps objectType a literal and not a plain string.
  const followed = { objectID: id, objectType: 'COLLECTION' } as const
  // Writes the status straight into the Apollo cache without a request. It is used where an error
  // has already told what the server holds.
  const correct = (isFollowing: boolean) =>
    updateFollowingStatusCache({ ...followed, isFollowing })(cache)

  const follow = async (toggle: () => Promise<unknown>) => {
    // Tracked before the request, so the event counts taps and not successful follows.
    trackEvent({ name: EventTypes.CLICK_SUBSCRIBE })
    try {
      await toggle()
      // Reached only when the toggle resolves; a rejection jumps to the catch and the success card
      // stays closed.
      setHasSubscribed(true)
    } catch (error) {
      // A duplicate key means that the follow already exists on the server, for example made on
      // another device while this screen still showed the old status. The reader is told so and
      // the cache is set to following. Other errors end here, with neither dialog nor cache
      // change.
      if (!isAbout(error, 'duplicate key value')) return
      dialogs.alert('Whoops', 'Kamu sudah mengikuti collection ini sebelumnya.')
      correct(true)
    }
  }
  const unfollow = async (toggle: () => Promise<unknown>) => {
    trackEvent({ name: EventTypes.CLICK_UNSUBSCRIBE })
    try {
      await toggle()
    } catch (error) {
      // The mirror case: there is no follow left to remove, so the reader's wish is already met
      // and the cache is set to not following, without a dialog.
      if (isAbout(error, 'Follow not found')) correct(false)
    }
  }

  // The button is disabled while a request runs, which keeps a second tap from sending the toggle
  // again. The card's path and texts come from the stored record, so they are read through asText,
  // with fallbacks where a string is needed.
  return (
    <View qaTag="collection-subscribe-section">
      <FollowHandler {...followed}>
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

/**
 * Matches a part of the message, upper and lower case included. A thrown value that isn't an Error
 * never matches, so both handlers treat it as unknown.
 */
const isAbout = (error: unknown, what: string) =>
  error instanceof Error && error.message.includes(what)
