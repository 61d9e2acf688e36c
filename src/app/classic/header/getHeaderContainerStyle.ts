import type { ViewStyle } from 'react-native'

interface HeaderSlots {
  left: ViewStyle
  title: ViewStyle
  right: ViewStyle
}

const left: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'flex-start',
  paddingHorizontal: 12,
}
const right: ViewStyle = { alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: 12 }
const title: ViewStyle = { alignItems: 'center', justifyContent: 'center', marginHorizontal: 0 }
const button: ViewStyle = { width: 50, maxWidth: 50, marginHorizontal: 0 }

const usual: HeaderSlots = {
  left: { ...left, ...button },
  title: { ...title, flex: 1, padding: 0, width: '100%', maxWidth: '100%' },
  right: { ...right, ...button },
}

/** The search field also uses the space of the right button. */
const search: HeaderSlots = {
  ...usual,
  right: { ...usual.right, width: 0, maxWidth: 0, paddingLeft: 0 },
}

/**
 * `EditorAutoSaveStatus` needs more space than a button. Both sides have the same width, so that the title stays
 * centred.
 */
const picker: HeaderSlots = {
  ...usual,
  left: { ...left, width: 96, maxWidth: 96, marginHorizontal: 0 },
  right: { ...right, width: 96, maxWidth: 96, marginHorizontal: 0 },
}

const special: Record<string, HeaderSlots> = {
  Search: search,
  SearchResult: search,
  FindResult: search,
  PrePublishStory: {
    left: usual.left,
    title: { width: 0, maxWidth: 0, padding: 0, margin: 0 },
    right: { ...right, marginHorizontal: 0 },
  },
  SelectChannelEditor: picker,
  SelectTopicEditor: picker,
  SelectMarkAsEditor: picker,
  SummarySocialEditor: picker,
  WelcomeScreen: { left, title, right },
}

/** The styles of the three parts of a classic header. */
export const getHeaderContainerStyle = (screenName: string) => special[screenName] ?? usual
