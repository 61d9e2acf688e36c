import { device } from '@/platform/device'
import { links } from '@/platform/links'
import { useAlert } from '@/shell/alerts/first'
import { ModalSlider, Text, View } from '@/uikit'
import { ButtonPair } from '../ButtonPair'
import { SheetBody } from './SheetBody'

interface Props {
  /** The saved file. The sheet is open while this is set. */
  uri?: string
  onClose: () => void
}

export function DownloadSuccessSheet({ uri, onClose }: Props) {
  const { triggerAlert } = useAlert()
  const show = () => {
    openDownloads(uri ?? '').catch(() =>
      triggerAlert({
        message:
          'Aplikasi lorvanta tidak mendapat akses untuk membuka media penyimpanan, harap membuka folder download di media penyimpanan secara manual',
        variant: 'danger',
        position: 'sticky',
      }),
    )
    onClose()
  }
  return (
    <ModalSlider height="auto" isVisible={Boolean(uri)} onSwipeComplete={onClose}>
      <SheetBody>
        <View paddingTop={12} paddingBottom={32} paddingX={12}>
          <View marginBottom={32}>
            <Text size="large" fontWeight="bold">
              Dokumen Berhasil Diunduh
            </Text>
          </View>
          <Text>
            Dokumen kesepakatan ketentuan dan kebijakan privasi anda berhasil diunduh, buka media
            penyimpanan untuk melihat dokumen?
          </Text>
        </View>
        <View paddingX={12} paddingBottom={16}>
          <ButtonPair
            left={{ children: 'Tidak', onClick: onClose }}
            right={{ children: 'Ya', onClick: show }}
          />
        </View>
      </SheetBody>
    </ModalSlider>
  )
}

function openDownloads(uri: string) {
  if (device.systemName !== 'ios') return links.sendIntent('android.intent.action.VIEW_DOWNLOADS')
  const folder = uri.slice('file://'.length, uri.lastIndexOf('/'))
  return links.openURL(`shareddocuments://${folder}`)
}
