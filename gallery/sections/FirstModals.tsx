/*
 * Opens the kit's two kinds of modal and the system's dialog from buttons. The buttons set one
 * shared state that names the open modal, and every way of closing goes through close, which
 * empties it. The system's dialog stays outside that state: it is called imperatively and reports
 * back only through the text of the pressed button.
 */
import { useState } from 'react'
import { dialogs } from '@/platform/dialogs'
import { Button, ModalCard, ModalSlider, Space, Text } from '@/uikit'
import { Sample } from '../Sample'

export default function FirstModals() {
  // One value for three modals means that at most one can be open; undefined means none.
  const [shown, setShown] = useState<'card' | 'notice' | 'sheet'>()
  const [answer, setAnswer] = useState('Belum dijawab')
  const close = () => setShown(undefined)
  // The same text is used as label and as answer, so pressing 'Hapus' shows 'Hapus' under the
  // button.
  const dialogButton = (text: string) => ({ text, onPress: () => setAnswer(text) })
  const openDialog = () =>
    dialogs.alert('Hapus komentar?', 'Komentar hilang untuk semua.', [
      dialogButton('Batal'),
      dialogButton('Hapus'),
    ])
  // The two cards are mounted only while shown, so whatever state they hold starts afresh each
  // time. The slider stays mounted and is switched by isVisible instead, and both a press on the
  // backdrop and a swipe must call close, or shown would still say 'sheet' after the gesture.
  return (
    <>
      <Sample name="ModalCard: a question and a notice">
        <Button onClick={() => setShown('card')}>Hapus cerita</Button>
        <Button onClick={() => setShown('notice')}>Pemberitahuan</Button>
      </Sample>
      <Sample name="ModalSlider">
        <Button onClick={() => setShown('sheet')}>Lembar bagikan</Button>
      </Sample>
      <Sample name="The system's dialog">
        <Button onClick={openDialog}>Hapus komentar</Button>
        <Text qaTag="dialog-answer">{answer}</Text>
      </Sample>
      {shown === 'card' && (
        <ModalCard
          title="Hapus cerita?"
          width="90%"
          onClose={close}
          actions={{
            cancel: { text: 'Batal', onClick: close },
            proceed: { text: 'Ya', onClick: close },
          }}
        >
          <Text>Cerita yang sudah dihapus tidak bisa dikembalikan.</Text>
        </ModalCard>
      )}
      {shown === 'notice' && (
        <ModalCard
          hideCloseButton
          height="auto"
          onClose={close}
          actions={{ proceed: { text: 'Tutup', onClick: close } }}
        >
          <Text textAlign="center">Cerita kamu sudah terkirim ke redaksi.</Text>
        </ModalCard>
      )}
      <ModalSlider
        isVisible={shown === 'sheet'}
        height="auto"
        onBackdropPress={close}
        onSwipeComplete={close}
      >
        <Space direction="vertical" size="regular" paddingBottom={24}>
          <Text size="large" fontWeight="bold">
            Bagikan
          </Text>
          <Button block>Salin tautan</Button>
          <Button block>Kirim ke teman</Button>
        </Space>
      </ModalSlider>
    </>
  )
}
