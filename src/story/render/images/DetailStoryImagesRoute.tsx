import type { ParamListBase } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import DetailStoryImagesPage from '@/story/detail/reimagined/DetailStoryImagesPage'

/** A story's pictures full screen, in the classic interface. */
export default function DetailStoryImagesRoute(props: StackScreenProps<ParamListBase>) {
  return <DetailStoryImagesPage {...props} isClassic />
}
