import type { PageProps } from '@/navigation/routes'
import DetailStoryImagesPage from '../DetailStoryImagesPage'

/** A story's pictures in full screen, in the classic interface. */
export default function DetailStoryImagesRoute(props: PageProps<'DetailStoryImages'>) {
  return <DetailStoryImagesPage {...props} isClassic />
}
