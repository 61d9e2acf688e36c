import { ConfirmationDialog } from '@/uikit2'

interface Props {
  maximumDraftLimit: number
  onClose: () => void
  onRedirectToDraft: () => void
}

const title = 'Perhatian !'

/** Shown when the draft limit is almost reached. */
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

/** Shown when the draft limit is reached: the writer has to delete something first. */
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
