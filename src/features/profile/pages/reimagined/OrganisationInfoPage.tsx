import { useHeaderHeight } from '@react-navigation/elements'
import type { ReactNode } from 'react'
import { FeedListView } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { Text, View } from '@/uikit2'
import { ListState, useBottomSpace } from './ListState'
import { SectionHeading } from './SectionHeading'
import {
  type OrganisationSectionItem,
  useComposeOrganisationPage,
} from './useComposeOrganisationPage'

export default function OrganisationInfoPage() {
  const { sectionData, ...list } = useComposeOrganisationPage()
  const top = useHeaderHeight()
  const bottom = useBottomSpace(sectionData)
  return (
    <FeedListView
      {...list}
      data={sectionData}
      hasSearch={false}
      insets={{ top, bottom }}
      Row={OrganisationRow}
    />
  )
}

function OrganisationRow({ item }: FeedRowProps<OrganisationSectionItem>) {
  switch (item.type) {
    case 'organisation-info-heading':
      return <SectionHeading>{item.value}</SectionHeading>
    case 'organisation-info':
      return item.value === PLACEHOLDER ? (
        <Entry label="Sedang Memuat" placeholder>
          <Text placeholder>Sedang Memuat</Text>
        </Entry>
      ) : (
        <Entry label={item.value.label}>
          <Text>{item.value.value}</Text>
        </Entry>
      )
    case 'organisation-editorial-compositions':
      return (
        <Entry label="Susunan Redaksi">
          {item.value.map(({ id, position, names }) => (
            <View key={id}>
              <Text fontWeight="bold" colorScheme="secondary">
                {position}
              </Text>
              <Text>{names}</Text>
            </View>
          ))}
          {item.value.length === 0 && <Text>-</Text>}
        </Entry>
      )
    default:
      return <ListState item={item} />
  }
}

const Entry = (props: { label: string; placeholder?: boolean; children: ReactNode }) => (
  <View flexDirection="column" flexGap={8} paddingY={16} paddingX={20}>
    <Text fontWeight="bold" placeholder={props.placeholder}>
      {props.label}
    </Text>
    {props.children}
  </View>
)
