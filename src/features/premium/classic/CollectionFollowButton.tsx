import { FollowHandler } from '@/features/sharing/FollowHandler'
import { useCollectionFollow } from '@/features/sharing/useCollectionFollow'
import { useAlert } from '@/shell/alerts/first'
import { useTranslation } from '@/shell/texts'
import { Button } from '@/uikit'

/** Turns the notifications of a collection on and off. */
export function CollectionFollowButton({ collectionID }: { collectionID: string }) {
  const { t } = useTranslation()
  const { triggerAlert } = useAlert()
  const showAlert = (message: string) =>
    triggerAlert({ message, variant: 'success', position: 'sticky' })
  const { follow, unfollow } = useCollectionFollow(collectionID, {
    onFollowed: () =>
      showAlert(t('collection:followed-notification', 'Notifikasi diaktifkan untuk koleksi ini')),
    onAlreadyFollowed: () =>
      showAlert(
        t('collection:already-followed', 'Kamu sudah mengikuti collection ini sebelumnya.'),
      ),
  })
  return (
    <FollowHandler objectID={collectionID} objectType="COLLECTION">
      {(toggle, isFollowing, isBusy) => (
        <Button
          block
          size="small"
          variant={isFollowing ? 'line' : 'primary'}
          icon={isFollowing || isBusy ? undefined : 'bell--white'}
          onClick={() => (isFollowing ? unfollow(toggle) : follow(toggle))}
        >
          {isBusy ? 'Loading...' : isFollowing ? 'Koleksi Telah Diikuti' : 'Ikuti Koleksi Ini'}
        </Button>
      )}
    </FollowHandler>
  )
}
