import type { NavigationProp } from '@react-navigation/native'
import { getOwnerSlug } from '@/core/records/cardRecords'
import type { LoadedStory } from '@/core/records/useStoryHandler'

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>

/** What the two buttons of a question-and-answer block do. */
export function leadToComments(navigation: Navigation, story: LoadedStory) {
  const page = { author: getOwnerSlug(story), slug: story.slug }
  return {
    onClickViewComment: () => navigation.navigate('DetailComment', page),
    onClickSubmitComment: () =>
      navigation.navigate('DetailComment', { ...page, autoFocusCommentEditor: true }),
  }
}
