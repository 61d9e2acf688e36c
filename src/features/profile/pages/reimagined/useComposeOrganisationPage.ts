import { refetchSources } from '@/core/data/refetchSources'
import type { EditorialComposition, Publisher } from '@/core/data/types'
import { SectionList } from '@/features/home/reimagined/composers/SectionList'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import type { ListStateItem } from './composeProfileSections'
import { useFetchProfileDataFromAuthorSlug } from './useFetchProfileDataFromAuthorSlug'

export type OrganisationSectionItem =
  | SectionItem<'organisation-info-heading', string>
  | SectionItem<'organisation-info', { label: string; value: string } | typeof PLACEHOLDER>
  | SectionItem<'organisation-editorial-compositions', EditorialComposition[]>
  | ListStateItem

type Row = Parameters<SectionList<OrganisationSectionItem>['add']>[0]
type Lookup = ReturnType<typeof useFetchProfileDataFromAuthorSlug>

/** The rows of a publisher's editorial information. */
export function useComposeOrganisationPage() {
  const lookup = useFetchProfileDataFromAuthorSlug()
  const { loading, refetchProfile, refetchCurrentUser } = lookup
  return {
    sectionData: compose(lookup),
    loading,
    refetch() {
      if (!loading) refetchSources({ refetch: refetchProfile }, { refetch: refetchCurrentUser })
    },
  }
}

function compose(lookup: Lookup) {
  const rows = new SectionList<OrganisationSectionItem>()
  rows.add({ type: 'organisation-info-heading', value: 'Publisher' })
  for (const row of composeBody(lookup)) rows.add(row)
  return rows.items
}

function composeBody({ profileData, loading, hasFailed }: Lookup): Row[] {
  if (loading)
    return Array.from({ length: 10 }, () => ({ type: 'organisation-info', value: PLACEHOLDER }))
  if (profileData?.__typename === 'Publisher') return describe(profileData)
  if (hasFailed) return [{ type: 'failed-section-item', value: null }]
  return [{ type: 'empty-section-item', value: { type: 'no-profile' } }]
}

const describe = ({ name, email, organisation }: Publisher): Row[] => [
  info('Nama Publisher', name),
  info('Email', email),
  { type: 'organisation-info-heading', value: 'Organization' },
  info('Nama Organisasi', organisation?.name),
  info('Nama Perusahaan', organisation?.companyName),
  info('Telephone', organisation?.phone1),
  info('Alamat', organisation?.address),
  info('Pemimpin Redaksi', organisation?.editorialInChief),
  { type: 'organisation-editorial-compositions', value: organisation?.editorialCompositions ?? [] },
]

const info = (label: string, value?: string | null): Row => ({
  type: 'organisation-info',
  value: { label, value: value || '-' },
})
