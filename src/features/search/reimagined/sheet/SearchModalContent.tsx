/*
 * Draws the search sheet from top to bottom: the greeting, the entries that
 * `useComposeSearchModalData` picks for the host screen, and last the field that leads to typing.
 * `Entry` turns each piece of data into tags or link rows. Which links appear and in what order is
 * therefore settled in the data, and only their look here.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { View } from '@/uikit2'
import type { SearchHost } from '../floating/types'
import type { SearchModalEntry } from './composeSearchModalData'
import { SearchBarPlaceholder } from './SearchBarPlaceholder'
import { SearchChannel } from './SearchChannel'
import { SearchModalHeader } from './SearchModalHeader'
import { SearchNavigationButton } from './SearchNavigationButton'
import { useComposeSearchModalData } from './useComposeSearchModalData'

interface Props {
  /** The screen below the sheet. */
  host: SearchHost
  /** Called when the reader presses the search field. */
  onSearchBarRequest: () => void
}

/** The content of the search sheet: an assistant with links to content, for a search without typing. */
export function SearchModalContent({ host, onSearchBarRequest }: Props) {
  const entries = useComposeSearchModalData(host)
  // The composed list holds a type at most once, so `entry.type` can serve as the key.
  return (
    <View flexDirection="column" flexGap={20} style={{ paddingBottom: useSafeAreaInsets().bottom }}>
      <SearchModalHeader />
      {entries.map(entry => (
        <Entry key={entry.type} entry={entry} />
      ))}
      <SearchBarPlaceholder onClick={onSearchBarRequest} />
    </View>
  )
}

function Entry({ entry }: { entry: SearchModalEntry }) {
  switch (entry.type) {
    case 'channel':
      // A string is the placeholder for channels that haven't loaded, so nothing is drawn in their
      // place.
      return typeof entry.value === 'string' ? null : <SearchChannel channels={entry.value} />
    case 'topic':
      // The slugs are already paths, such as `/topic/banjir`. An empty list draws nothing.
      return entry.value.map(({ slug, title }) => (
        <SearchNavigationButton key={slug} to={slug} title={title} />
      ))
    // With the value `bola` the link is `/trending/bola`, without one `/trending`.
    case 'trending':
      return (
        <SearchNavigationButton
          to={entry.value ? `/trending/${entry.value}` : '/trending'}
          title="Populer Saat Ini"
        />
      )
    case 'latest':
      return <SearchNavigationButton to="/latest" title="Baru Rilis" />
  }
}
