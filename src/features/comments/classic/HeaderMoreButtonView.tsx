import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { getWindowSize } from '@/platform/window'
import { useAlert } from '@/shell/alerts/first'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, ModalCard, ModalSlider, Text, View } from '@/uikit'
import { BLOCK_LIMIT, blockLimitReached } from '../blockOrUnblock'
import { useBlockUsers } from '../useBlockUsers'

/** The menu button in another user's profile, with which the reader can block them. */
export function HeaderMoreButtonView({ userID }: { userID: string }) {
  const { triggerAlert } = useAlert()
  const { trackEvent } = useTracking()
  const { bottom } = useSafeAreaInsets()
  const reader = useFindCurrentUserQuery().data?.FindCurrentUser
  const { isUserBlocked, blockedUserIDs, loading, blockUser } = useBlockUsers({ userID })
  const [step, setStep] = useState<'SHEET' | 'DIALOG' | 'SENDING'>()
  const isSending = step === 'SENDING'
  const close = () => setStep(undefined)

  const showConfirmation = () => {
    if (blockedUserIDs.length < BLOCK_LIMIT) return setStep('DIALOG')
    close()
    triggerAlert({ ...blockLimitReached, position: 'sticky' })
  }
  const onBlockUser = async () => {
    trackEvent({
      name: EventTypes.CLICK_BLOCK_USER,
      page: PageTypes.USER_PROFILE,
      card: CardTypes.POPUP,
      context: { source: userID },
    })
    setStep('SENDING')
    const notice = await blockUser()
    // The reader may have closed the dialog and opened the sheet again.
    setStep(current => (current === 'SENDING' ? undefined : current))
    if (notice) triggerAlert({ ...notice, position: 'sticky' })
  }

  return (
    <>
      {!loading && !isUserBlocked && reader?.id !== userID && (
        <Button
          variant="text"
          icon="more-vertical"
          noPadding
          qaTag="btn-more"
          onClick={() => setStep('SHEET')}
        />
      )}
      <ModalSlider
        isVisible={Boolean(step)}
        height={getWindowSize().height * 0.15 + bottom}
        onSwipeComplete={close}
        onBackdropPress={close}
      >
        <View flexAlignItems="flex-start" marginTop={8}>
          <Button
            variant="text"
            icon="slash"
            iconPosition="left"
            qaTag="btn-block-user"
            onClick={showConfirmation}
          >
            Blokir Pengguna
          </Button>
        </View>
        {/* Inside the sheet, because iOS shows a second modal only if it is rendered inside the first one. */}
        {(step === 'DIALOG' || isSending) && (
          <ModalCard
            width="90%"
            height="278px"
            title="Konfirmasi"
            onClose={close}
            actions={{
              cancel: { text: 'Batal', disabled: isSending, onClick: close },
              proceed: {
                text: isSending ? 'Processing...' : 'Ya',
                disabled: isSending,
                onClick: onBlockUser,
              },
            }}
          >
            <Text>
              Kamu tidak akan dapat melihat konten dan komentar dari pengguna ini. Apakah kamu yakin
              blokir pengguna ini?
            </Text>
          </ModalCard>
        )}
      </ModalSlider>
    </>
  )
}
