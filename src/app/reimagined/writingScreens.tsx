import type { ReactNode } from 'react'
import { View } from 'react-native'
import { lazyPage } from '../lazyPage'
import { EditorAutoSaveStatus, editorOptions, PrePublishButtons } from '../writingHeaders'
import { memberPage, oldPage } from './framedPages'

const atRight = (content: ReactNode, maxWidth?: number) => () => (
  <View style={{ height: '100%', maxWidth, paddingRight: 12, justifyContent: 'center' }}>
    {content}
  </View>
)

/** With a width of 84 the save status has two lines on a narrow phone, and leaves enough space for the title. */
const picker = (title: string) => ({ title, headerRight: atRight(<EditorAutoSaveStatus />, 84) })

export const writingScreens = {
  MyContent: {
    screen: memberPage(() => import('@/features/writing/pages/MyContentPage')),
    options: { title: 'Konten Saya' },
  },
  StoryEditor: {
    screen: lazyPage(() => import('@/features/writing/pages/StoryEditorPage')),
    options: editorOptions,
  },
  PrePublishStory: {
    screen: oldPage(() => import('@/features/writing/pages/PrePublishPage')),
    options: { headerTitle: () => null, headerRight: atRight(<PrePublishButtons />) },
  },
  SummarySocialEditor: {
    screen: oldPage(() => import('@/features/writing/pages/SummarySocialPage')),
    options: picker('Summary Social'),
  },
  SelectChannelEditor: {
    screen: oldPage(() => import('@/features/writing/pages/SelectChannelPage')),
    options: picker('Channel'),
  },
  SelectTopicEditor: {
    screen: oldPage(() => import('@/features/writing/pages/SelectTopicPage')),
    options: picker('Topic'),
  },
  SelectMarkAsEditor: {
    screen: oldPage(() => import('@/features/writing/pages/SelectMarkAsPage')),
    options: picker('Mark As'),
  },
  Agreement: {
    screen: oldPage(() => import('@/features/writing/pages/AgreementPage')),
    options: { title: 'Agreement Review' },
  },
}
