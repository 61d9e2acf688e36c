import type { PagedList } from '@/core/data/paging/usePagedList'
import type { FindAllCampaigns } from '@/core/data/types'

export type Campaign = NonNullable<FindAllCampaigns['FindAllCampaigns']>['edges'][number]
export type CampaignStatus = 'active' | 'non_active'

export type CampaignRow = { id: string } & (
  | { type: 'banner' | 'load-more' }
  | { type: 'header'; status: CampaignStatus }
  | { type: 'campaign'; status: CampaignStatus; campaign: Campaign; position: number }
)

type Section = Pick<PagedList<Campaign>, 'edges' | 'loading' | 'hasFailed'>

/** Empty if there are no campaigns at all, or if both sections have failed. */
export function composeCampaignRows(active: Section, past: Section): CampaignRow[] {
  if (active.hasFailed && past.hasFailed) return []
  if (isEmpty(active) && isEmpty(past)) return []
  const loadMore: CampaignRow[] =
    active.edges.length > 0 ? [{ id: 'loadmoreactve', type: 'load-more' }] : []
  return [
    { id: 'banner', type: 'banner' },
    { id: 'active', type: 'header', status: 'active' },
    // In tracking events, the position of an active campaign is its index in the whole list. Past campaigns are counted
    // from 1.
    ...createCampaignRows(active, 'active', 2),
    ...loadMore,
    { id: 'nonactive', type: 'header', status: 'non_active' },
    ...createCampaignRows(past, 'non_active', 1),
  ]
}

const isEmpty = ({ edges, loading, hasFailed }: Section) =>
  edges.length === 0 && !loading && !hasFailed

/** The id includes the section, because a campaign that has just ended may be in both. */
const createCampaignRows = ({ edges }: Section, status: CampaignStatus, firstPosition: number) =>
  edges.map(
    (campaign, index): CampaignRow => ({
      id: `${status}-${campaign.id}`,
      type: 'campaign',
      status,
      campaign,
      position: firstPosition + index,
    }),
  )
