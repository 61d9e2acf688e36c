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

/** The search field takes the place of the right button too. */
const search: HeaderSlots = {
  ...usual,
  right: { ...usual.right, width: 0, maxWidth: 0, paddingLeft: 0 },
}

/** The state of saving needs more room than a button, and the title stays in the middle. */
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

/** How the three parts of a classic header share its width. */
export const getHeaderContainerStyle = (screenName: string) => special[screenName] ?? usual
