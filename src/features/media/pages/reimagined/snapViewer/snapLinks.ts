import type { Snap } from '@/core/data/types'
import { getOwnerSlug } from '@/core/records/cardRecords'
import type { StackRoutes } from '@/navigation/routes'
import type { IconName } from '@/uikit2'
import { readSnapStory, type SnapObject } from './readSnapStory'

type Route = {
  [Name in keyof StackRoutes]: { name: Name; params: StackRoutes[Name] }
}[keyof StackRoutes]

interface Label {
  icon: IconName
  text: string
}

const photos: Label = { icon: 'image', text: 'Lihat foto selengkapnya' }
const video: Label = { icon: 'play-line', text: 'Tonton video selengkapnya' }
const link = (text: string): Label => ({ icon: 'link', text })

/** The button that opens an item's own page. Undefined for a type that this version of the app doesn't know. */
export function getItemLink(object: SnapObject): (Label & Route) | undefined {
  switch (object?.__typename) {
    case 'AudioStory': {
      const label: Label = { icon: 'headphones', text: 'Dengar audio selengkapnya' }
      return { ...label, name: 'DetailAudioStory', params: { id: object.id } }
    }
    case 'Collection': {
      const label = link('Simak lorvantaPLUS selengkapnya')
      return { ...label, name: 'LorvantaPlusDetail', params: { slug: object.slug } }
    }
    case 'QuickStory': {
      const kind = object.object?.__typename
      const label =
        kind === 'Gallery' ? photos : kind === 'Video' ? video : link('Baca selengkapnya')
      return { ...label, name: 'QuickDetailStory', params: { slug: object.slug } }
    }
    case 'Story': {
      const params = { author: getOwnerSlug(object), slug: object.slug }
      return { ...getStoryLabel(readSnapStory(object)), name: 'DetailStory', params }
    }
    case 'Topic': {
      const label = link('Simak topik selengkapnya')
      return { ...label, name: 'TopicDetail', params: { slug: object.slug } }
    }
    case 'VideoStory': {
      const params = { author: getOwnerSlug(object), id: object.id }
      return { ...video, name: 'DetailVideoStory', params }
    }
  }
}

function getStoryLabel({ poll, videoID, gallery }: ReturnType<typeof readSnapStory>): Label {
  if (poll) return link('Lihat polling selengkapnya')
  if (videoID !== undefined) return { ...video, icon: 'play' }
  return gallery ? photos : link('Baca artikel selengkapnya')
}

/** The route to the topic, channel or collection of a snap. */
export function getSubjectRoute(subject?: NonNullable<Snap['attribute']>['object']) {
  if (!subject) return
  const { slug } = subject
  if (subject.__typename === 'Channel') return { name: 'DetailChannel', slug } as const
  if (subject.__typename === 'Topic') return { name: 'TopicDetail', slug } as const
  const isRunningNews = subject.category === 'RUNNING_NEWS'
  return { name: isRunningNews ? 'RunningNewsDetail' : 'LorvantaPlusDetail', slug } as const
}
