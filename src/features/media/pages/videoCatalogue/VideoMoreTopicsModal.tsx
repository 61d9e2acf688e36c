import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import type { Topic } from '@/core/data/types'
import { FormInput, Icon, ModalCard, Separator, Text, View } from '@/uikit'

export interface TopicChoice {
  topics: readonly Topic[]
  /** A slug. Undefined for all topics. */
  activeSelectedTopic?: string
  onSelectActiveTopic: (slug?: string) => void
}

interface Props extends TopicChoice {
  onCloseModal: () => void
}

export function VideoMoreTopicsModal({ topics, activeSelectedTopic, ...props }: Props) {
  const [searchText, setSearchText] = useState('')
  const searched = searchText.trim().toLowerCase()
  const shown = topics.filter(({ name }) => name?.toLowerCase().includes(searched))

  const renderRow = (name: string | null, slug?: string) => (
    <TouchableOpacity
      key={slug}
      accessibilityRole="button"
      onPress={() => {
        props.onSelectActiveTopic(slug)
        props.onCloseModal()
      }}
    >
      <View flexDirection="row" flexAlignItems="center" paddingY={16}>
        <View flex={1}>
          <Text>{name}</Text>
        </View>
        {slug === activeSelectedTopic && <Icon name="check" size="small" tintColor="primary" />}
      </View>
    </TouchableOpacity>
  )

  return (
    <ModalCard title="Daftar Kategori" width="95%" height="80%" onClose={props.onCloseModal}>
      <View width="100%" paddingTop={8}>
        <FormInput
          type="text"
          addOnRight="search"
          inputProps={{ placeholder: 'Cari Kategori', value: searchText, onChange: setSearchText }}
        />
        <Separator marginTop={16} />
        {shown.length === topics.length && renderRow('All')}
        {shown.map(({ name, slug }) => renderRow(name, slug))}
        {shown.length === 0 && (
          <View paddingY={24}>
            <Text colorScheme="secondary" textAlign="center">
              Kategori tidak di temukan
            </Text>
          </View>
        )}
      </View>
    </ModalCard>
  )
}
