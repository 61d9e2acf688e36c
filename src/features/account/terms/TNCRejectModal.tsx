import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { EventTypes, PopupTypes } from '@/tracking/constants'
import type { TrackingPart } from '@/tracking/layer'
import { ModalSlider, Text, View } from '@/uikit'
import { ButtonPair } from '../ButtonPair'
import { SheetBody } from './SheetBody'
import { usePopupTracking } from './usePopupTracking'
import { useSaveTermsStatus } from './useSaveTermsStatus'

interface Props {
  isVisible: boolean
  onBack: () => void
  onConfirm: () => void
  onModalHide?: () => void
  lastPageViewTrackEvent?: TrackingPart
}

/**
 * Asks whether the reader really postpones the terms. If so, the sheet closes at once, without waiting until the status
 * is saved.
 */
export function TNCRejectModal({ isVisible, onBack, onConfirm, ...props }: Props) {
  const { saveStatus } = useSaveTermsStatus()
  const { trackEvent } = usePopupTracking(
    PopupTypes.CONFIRMATION_POPUP_AGREEMENT,
    isVisible,
    props.lastPageViewTrackEvent,
  )

  const back = () => {
    onBack()
    trackEvent({ name: EventTypes.CLICK_DISAGREE })
  }
  const postpone = () => {
    onConfirm()
    trackEvent({ name: EventTypes.CLICK_AGREE })
    // Not awaited: without a connection the sheet would block the whole app. If the status isn't saved, the sheet opens
    // again at the next start.
    void saveStatus('PENDING')
  }

  return (
    <ModalSlider height="auto" isVisible={isVisible} disableSwipe onModalHide={props.onModalHide}>
      <SheetBody>
        <ScrollView>
          <View paddingTop={12} paddingX={12} paddingBottom={32}>
            <Text qaTag="modal-tnc-title-reject" size="display-small" fontWeight="bold">
              Perhatian
            </Text>
            <View marginY={32}>
              <Text>Apakah Anda yakin ingin melanjutkan proses ini?</Text>
            </View>
            <Text fontWeight="bold">Perlu Diperhatikan</Text>
            <Bullet>
              <Text>
                Dengan menekan tombol "Nanti Saja", Anda hanya dapat membaca dan membagikan berita
                lorvanta
              </Text>
            </Bullet>
            <Bullet>
              <Text>
                Akun Anda dapat kembali digunakan untuk berinteraksi setelah menyetujui{' '}
                <Text color="blue" accessibilityRole="link" onPress={back}>
                  Ketentuan dan Kebijakan Privasi
                </Text>{' '}
                yang berlaku di lorvanta
              </Text>
            </Bullet>
          </View>
        </ScrollView>
        <View paddingX={12} paddingBottom={16}>
          <ButtonPair
            left={{ children: 'Kembali', qaTag: 'button-tnc-back', onClick: back }}
            right={{
              children: 'Ya',
              variant: 'danger',
              qaTag: 'button-tnc-confirm-later',
              onClick: postpone,
            }}
          />
        </View>
      </SheetBody>
    </ModalSlider>
  )
}

const Bullet = ({ children }: { children: ReactNode }) => (
  <View flexDirection="row" paddingLeft={12}>
    <View marginRight={6}>
      <Text>•</Text>
    </View>
    <View flex={1}>{children}</View>
  </View>
)
