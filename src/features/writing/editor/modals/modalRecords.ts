import type { DataError } from '@/core/data/errors'
import type { LinkMode, PageRange } from '../bridge/messages'

export type ValidationError =
  | { type: 'required' | 'invalid_format'; field: string }
  | { type: 'min_length'; field: string; min: number }

/** The editor's dialogs. Only one of them is shown at a time. */
export type ModalRecord =
  | { type: 'Disable Editing'; message?: string; backTo?: string }
  | { type: 'On Review'; storyId?: string }
  | { type: 'Override Room Confirmation'; userName: string; userId: string }
  | { type: 'Validation Error'; errors: ValidationError[] }
  | { type: 'Mutation Error'; error: DataError }
  | { type: 'Withdraw Confirmation' }
  | { type: 'Back Confirmation' }
  | { type: 'Editor Crash Information'; errorMessage?: string }
  | { type: 'Link Modal'; url?: string; range: PageRange; mode: LinkMode }
  | { type: 'Submission Limit'; limit: number }

export type ModalProps<Type extends ModalRecord['type']> = Omit<
  Extract<ModalRecord, { type: Type }>,
  'type'
> & { onClose: () => void }

export const showModal = (modal: ModalRecord) => ({ type: 'set_active_modal', modal }) as const

export const showError = (failure: unknown) =>
  showModal({
    type: 'Mutation Error',
    error: failure instanceof Error ? failure : new Error(String(failure)),
  })

export const SCHEDULED_MESSAGE =
  'Seseorang telah menjadwalkan penayangan story ini. Seluruh fungsi untuk mengubah stori ini kami nonaktifkan, dan perubahan yang dilakukan tidak disimpan.'

export const PUBLISHED_MESSAGE =
  'Story ini telah dipublikasikan. Seluruh fungsi untuk mengubah story ini kami nonaktifkan'
