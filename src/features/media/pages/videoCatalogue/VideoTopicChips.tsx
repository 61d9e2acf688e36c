import { useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { TagItem, Text, View } from '@/uikit'
import { type TopicChoice, VideoMoreTopicsModal } from './VideoMoreTopicsModal'

interface Props extends TopicChoice {
  loading: boolean
  hideDescription: boolean
}

const MAX_CHIPS = 20

export function VideoTopicChips({ loading, hideDescription, ...choice }: Props) {
  const { topics, activeSelectedTopic, onSelectActiveTopic } = choice
  const scrollView = useRef<ScrollView>(null)
  const [isModalOpen, setModalOpen] = useState(false)
  // A topic that was chosen in the modal becomes the first chip, because not every topic has a chip.
  const [isPickedInModal, setPickedInModal] = useState(false)
  const picked = topics.filter(({ slug }) => isPickedInModal && slug === activeSelectedTopic)
  const chips = [...new Set([...picked, ...topics])].slice(0, MAX_CHIPS)

  const renderChip = (title: string, qaTag: string, slug?: string) => (
    <TagItem
      key={slug}
      title={title}
      qaTag={qaTag}
      variant={slug === activeSelectedTopic ? 'primary' : 'secondary'}
      onClick={() => {
        if (slug === activeSelectedTopic) return
        setPickedInModal(false)
        onSelectActiveTopic(slug)
      }}
    />
  )

  return (
    <View paddingTop={hideDescription ? 20 : 0} paddingBottom={24}>
      {!hideDescription && (
        <View marginY={32} paddingX={20}>
          <Text colorScheme="secondary" textAlign="center">
            Informasi menarik dan lengkap dalam format video vertical
          </Text>
        </View>
      )}
      <ScrollView
        ref={scrollView}
        horizontal
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 20, gap: 8 }}
      >
        {loading ? (
          [...Array(10).keys()].map(index => (
            <TagItem key={index} variant="secondary" placeholder />
          ))
        ) : (
          <>
            {renderChip('All', 'video-topic-all')}
            {chips.map(({ name, slug }, index) =>
              renderChip(name ?? '', `video-topic-${index}`, slug),
            )}
            {chips.length === MAX_CHIPS && (
              <TagItem
                title="Lihat Topik Lainnya"
                variant="secondary"
                onClick={() => setModalOpen(true)}
              />
            )}
          </>
        )}
      </ScrollView>
      {isModalOpen && (
        <VideoMoreTopicsModal
          {...choice}
          onSelectActiveTopic={slug => {
            setPickedInModal(slug !== undefined)
            onSelectActiveTopic(slug)
            scrollView.current?.scrollTo({ x: 0, animated: true })
          }}
          onCloseModal={() => setModalOpen(false)}
        />
      )}
    </View>
  )
}
