import { type CardDraft, getOwner, hasDisturbingImage } from '@/core/records/cardRecords'
import { type NewsContentData, NewsContentDataBuilderV2 } from '@/uikit'

/** The content of a draft's card, which opens the editor. */
export function contentDataFromDraftFragment(draft: CardDraft): NewsContentData {
  const owner = getOwner(draft)
  const content = NewsContentDataBuilderV2()
    .setTitle(draft.title ?? '')
    .setPath(`/editor/${draft.slug}?myContent=true`)
    .setAuthorName(owner.name)
    .setAuthorProfilePicture(owner.picture)
    .setSummary(draft.leadText ?? '')
    .setDate(draft.updatedAt || draft.createdAt || new Date())

  const flags: string[] = []
  if (hasDisturbingImage(draft)) flags.push('DISTURBING IMAGE')
  if (draft.attributes?.isAgeRestrictedContent) flags.push('ADULT CONTENT')
  const flagged = flags.reduce((card, flag) => card.addConfig(flag), content)
  return draft.isRevision ? flagged.addLabel('PUBLISHED') : flagged
}
