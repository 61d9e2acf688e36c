import type { NavigationProp } from '@react-navigation/native'
import { getOwnerSlug } from '@/core/records/cardRecords'
import type { LoadedStory } from '@/core/records/useStoryHandler'

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>

/** The handlers of the two buttons in a question-and-answer block. */
export function createCommentHandlers(navigation: Navigation, story: LoadedStory) {
  const commentsPage = { author: getOwnerSlug(story), slug: story.slug }
  return {
    onClickViewComment: () => navigation.navigate('DetailComment', commentsPage),
    onClickSubmitComment: () =>
      navigation.navigate('DetailComment', { ...commentsPage, autoFocusCommentEditor: true }),
  }
}
