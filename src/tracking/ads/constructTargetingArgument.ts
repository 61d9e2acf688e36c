/** The targeting parameters in a page's request for a video ad. */
export function constructTargetingArgument(
  pageType: string,
  channel?: string | null,
  story?: string | null,
  position?: number | null,
  collection?: string | number | null,
  topic?: string | number | null,
  paidStory?: boolean | null,
  cleanView?: boolean | null,
  lorvantaPlus?: boolean | null,
) {
  const targeting = new Map([['page_type', pageType]])
  if (channel) targeting.set('channels', channel)
  // A slug ends in the story's id.
  if (story) targeting.set('story', story.slice(story.lastIndexOf('-') + 1))
  if (position) targeting.set('position', String(position))
  if (collection) targeting.set('collection', String(collection))
  if (topic != null) targeting.set('topic', String(topic))
  if (paidStory) targeting.set('paid_story', 'true')
  if (cleanView) targeting.set('clean_view', 'true')
  if (lorvantaPlus) targeting.set('lorvantaplus', 'true')
  return targeting
}
