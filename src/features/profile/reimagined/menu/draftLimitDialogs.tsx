import { ConfirmationDialog } from '@/uikit2'

interface Props {
  maximumDraftLimit: number
  onClose: () => void
  onRedirectToDraft: () => void
}

const title = 'Perhatian !'

/** There is room for a few more contents. */
export const DraftLimitWarningConfirmationDialog = ({
  maximumDraftLimit,
  onClose,
  onCreateDraft,
  onRedirectToDraft,
}: Props & { onCreateDraft: () => void }) => (
  <ConfirmationDialog
    title={title}
    onClose={onClose}
    actions={{
      cancel: { text: 'Lanjutkan', onClick: onCreateDraft },
      proceed: { text: 'Lihat Konten Saya', onClick: onRedirectToDraft },
    }}
  >
    {`Jumlah seluruh konten kamu dalam Draf, Dimoderasi, dan Ditolak hampir mencapai maksimal yaitu ${maximumDraftLimit}`}
  </ConfirmationDialog>
)

/** Some contents must go before another can be begun. */
export const DraftLimitFullConfirmationDialog = ({
  maximumDraftLimit,
  onClose,
  onRedirectToDraft,
}: Props) => (
  <ConfirmationDialog
    title={title}
    onClose={onClose}
    actions={{
      cancel: { text: 'Batal', onClick: onClose },
      proceed: { text: 'Lihat Konten Saya', onClick: onRedirectToDraft },
    }}
  >
    {`Jumlah seluruh konten kamu dalam Draf, Dimoderasi, dan Ditolak sudah mencapai maksimal yaitu ${maximumDraftLimit}, silahkan hapus terlebih dahulu.`}
  </ConfirmationDialog>
)
