import { t } from '@/shell/texts'
import { ModalCard, Text } from '@/uikit'

interface Props {
  maximumDraftLimit: number
  handleCloseModal: () => void
  onRedirectToDraft: () => void
}

/** Shown shortly before the writer reaches the limit of unpublished stories. */
export const WarningDraftLimitationModal = ({
  onContinueCreateDraft,
  ...props
}: Props & { onContinueCreateDraft: () => void }) => (
  <QuotaCard
    {...props}
    cancel={{ text: t('editor:continue', 'Lanjutkan'), onClick: onContinueCreateDraft }}
    text={t('editor:warning-draft-limitation-desc', {
      maximumDraftLimit: props.maximumDraftLimit,
      defaultValue:
        'Jumlah seluruh konten kamu dalam Draf, Dimoderasi, dan Ditolak hampir mencapai maksimal yaitu {{maximumDraftLimit}}',
    })}
  />
)

/** Shown at the limit of unpublished stories. The writer has to delete a draft before creating another one. */
export const LimitCreateDraftModal = (props: Props) => (
  <QuotaCard
    {...props}
    cancel={{ text: t('editor:cancel', 'Batal'), onClick: props.handleCloseModal }}
    text={t('editor:limit-create-draft-desc', {
      maximumDraftLimit: props.maximumDraftLimit,
      defaultValue:
        'Jumlah seluruh konten kamu dalam Draf, Dimoderasi, dan Ditolak sudah mencapai maksimal yaitu {{maximumDraftLimit}}, silahkan hapus terlebih dahulu.',
    })}
  />
)

const QuotaCard = ({
  text,
  cancel,
  handleCloseModal,
  onRedirectToDraft,
}: Props & { text: string; cancel: { text: string; onClick: () => void } }) => (
  <ModalCard
    title={t('editor:warning', 'Perhatian!')}
    height={250}
    width="90%"
    onClose={handleCloseModal}
    actions={{
      cancel,
      proceed: {
        text: t('editor:see-my-content', 'Lihat Konten Saya'),
        onClick: onRedirectToDraft,
      },
    }}
  >
    <Text>{text}</Text>
  </ModalCard>
)
