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

/** On a narrow phone the state of saving takes two lines rather than the title's room. */
const picker = (title: string) => ({ title, headerRight: atRight(<EditorAutoSaveStatus />, 84) })

export const writingScreens = {
  MyContent: {
    screen: memberPage(() => import('@/features/writing/pages/MyContentPage')),
    linking: 'my-content/:slug?',
    options: { title: 'Konten Saya' },
  },
  StoryEditor: {
    screen: lazyPage(() => import('@/features/writing/pages/StoryEditorPage')),
    linking: 'editor/:slug?',
    options: editorOptions,
  },
  PrePublishStory: {
    screen: oldPage(() => import('@/features/writing/pages/PrePublishPage')),
    linking: 'editor/:slug/pre-publish',
    options: { headerTitle: () => null, headerRight: atRight(<PrePublishButtons />) },
  },
  SummarySocialEditor: {
    screen: oldPage(() => import('@/features/writing/pages/SummarySocialPage')),
    linking: 'editor/:slug/pre-publish/summary-social',
    options: picker('Summary Social'),
  },
  SelectChannelEditor: {
    screen: oldPage(() => import('@/features/writing/pages/SelectChannelPage')),
    linking: 'editor/:slug/pre-publish/channel',
    options: picker('Channel'),
  },
  SelectTopicEditor: {
    screen: oldPage(() => import('@/features/writing/pages/SelectTopicPage')),
    linking: 'editor/:slug/pre-publish/topic',
    options: picker('Topic'),
  },
  SelectMarkAsEditor: {
    screen: oldPage(() => import('@/features/writing/pages/SelectMarkAsPage')),
    linking: 'editor/:slug/pre-publish/mark-as',
    options: picker('Mark As'),
  },
  Agreement: {
    screen: oldPage(() => import('@/features/writing/pages/AgreementPage')),
    options: { title: 'Agreement Review' },
  },
}
