import { escapeMarkup } from '@/features/story/render/embeds/escapeMarkup'
import { formatDate } from '@/uikit'

/** Puts the reader's name and the day of the agreement into the contract's HTML. */
export function fillContract(contract: string, name: string, agreedAt: string | number) {
  const date = formatDate(agreedAt, 'd MMMM yyyy', { withoutDistance: true })
  return contract.replace(/\{\{(NAME|DATE)\}\}/g, (_, field) =>
    field === 'NAME' ? escapeMarkup(name) : date,
  )
}
