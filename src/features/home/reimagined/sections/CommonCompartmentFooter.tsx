import { LoadMoreView, View } from '@/uikit2'

interface Props {
  type: string
  /** The slug in the path of the linked page. Some types have a path without a slug. */
  slug?: string
  title: string
}

/** The link below a section to the page with more of its content. `type` decides which page that is. */
export function CommonCompartmentFooter({ type, slug, title }: Props) {
  return (
    <View flexDirection="row" paddingBottom={20} paddingLeft={4} paddingRight={24}>
      <View flex={1}>
        <LoadMoreView type="TIMELINE" to={getCompartmentPath(type, slug)}>
          {title}
        </LoadMoreView>
      </View>
    </View>
  )
}

export function getCompartmentPath(type: string, slug = '') {
  switch (type) {
    case 'running-news':
      return `/breakingnews/${slug}`
    case 'lorvantaplus':
      return `/lorvanta-plus/${slug}`
    case 'lorvantaplus-category':
      return `/lorvanta-plus/kategori/${slug}`
    case 'topic':
      return `/topic/${slug}`
    case 'channel':
      return `/channel/${slug}`
    case 'ugc':
      return '/opini-cerita'
    case 'video-story':
      return '/video-story'
    case 'audio-story':
      return '/audio-story'
  }
}
