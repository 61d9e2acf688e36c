import { NavigationContext } from '@react-navigation/native'
import { type ComponentProps, use } from 'react'
import type { Topic } from '@/core/data/types'
import { RouteActions } from '@/navigation/routes'
import { TopicCard } from '@/uikit2'

type TopicCardProps = ComponentProps<typeof TopicCard>

interface Props {
  topic: Topic
  variant?: TopicCardProps['variant']
  hideFooter?: boolean
}

/** The card of a topic in a list of topics. */
export function TopicCardView({ topic, variant, hideFooter = false }: Props) {
  const navigation = use(NavigationContext)
  const { slug, audioStory } = topic
  const open: TopicCardProps['onClick'] = action => {
    if (action === 'CLICK READ MORE') {
      navigation?.dispatch(RouteActions.push('TopicDetail', { slug }))
    }
    if (action === 'CLICK AUDIO' && audioStory) {
      navigation?.dispatch(RouteActions.push('DetailAudioStory', { id: audioStory.id }))
    }
  }
  return (
    <TopicCard
      title={topic.name}
      image={topic.coverMedia?.externalURL ?? ''}
      summary={{ type: 'raw', content: topic.description ?? '' }}
      variant={variant}
      to={`/topic/${slug}`}
      onClick={open}
      configs={withoutHeader}
      footer={hideFooter ? undefined : audioStory?.id ? readOrListen : readOnly}
    />
  )
}

const withoutHeader = new Set(['HIDE AI LABEL'] as const)
const readOnly = new Set(['READ MORE'] as const)
const readOrListen = new Set(['READ MORE', 'AUDIO'] as const)
