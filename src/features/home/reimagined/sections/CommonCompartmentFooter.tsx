import { LoadMoreView, View } from '@/uikit2'

interface Props {
  type: string
  /** Of the page that shows the rest, where the type needs one. */
  slug?: string
  title: string
}

/** Leads from a section to everything of its kind. */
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
