import { ActivityIndicator, FlatList, ScrollView } from 'react-native'
import type { Topic } from '@/core/data/types'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { RetryButton } from '@/shell/RetryButton'
import { Checkbox, colors, FormInput, TagItem, Text, useTheme, View } from '@/uikit'
import { useEditorStore } from '../editor/stores/StoryEditorContext'
import { SettingRow } from '../publish/SettingRow'
import { useDraftSetting } from '../publish/useDraftSetting'
import { useTopicSearch } from '../publish/useTopicSearch'

export default function SelectTopicPage() {
  const { scheme } = useTheme()
  const [chosen, choose, isLocked] = useDraftSetting('topics', topics => ({
    type: 'set_topics',
    topics,
  }))
  const { getState } = useEditorStore()
  const search = useTopicSearch()
  const isChosen = (topic: Topic) => chosen.some(({ id }) => id === topic.id)
  const toggle = (topic: Topic) => {
    // On a slow phone quick taps on two topics arrive before React has rendered the first.
    const others = getState().draftData.topics.filter(({ id }) => id !== topic.id)
    choose(isChosen(topic) ? others : [...others, topic])
  }

  return (
    <KeyboardAvoidingPage>
      <View
        paddingX={20}
        paddingTop={16}
        paddingBottom={8}
        backgroundColor={scheme.backgroundHighlighted}
      >
        <FormInput
          placeholder="Search topic"
          inputProps={{
            value: search.text,
            onChange: search.changeText,
            onSubmit: search.searchNow,
            returnKeyType: 'search',
          }}
        />
        <View minHeight={44} marginTop={4} flexJustifyContent="center">
          {chosen.length === 0 ? (
            <Text size="small" colorScheme="secondary">
              Input minimal 3 huruf untuk pencarian
            </Text>
          ) : (
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={{ gap: 8, alignItems: 'center' }}
            >
              {chosen.map(topic => (
                <TagItem
                  key={topic.id}
                  title={topic.name ?? ''}
                  variant="primary"
                  onClick={() => toggle(topic)}
                  onClose={() => toggle(topic)}
                />
              ))}
            </ScrollView>
          )}
        </View>
      </View>
      <FlatList
        data={search.results?.topics}
        keyboardShouldPersistTaps="handled"
        onEndReached={search.fetchMore}
        onEndReachedThreshold={0.5}
        renderItem={({ item: topic }) => (
          <SettingRow
            role="checkbox"
            aria-checked={isChosen(topic)}
            title={topic.name ?? ''}
            disabled={isLocked}
            onPress={() => toggle(topic)}
          >
            <Checkbox checked={isChosen(topic)} disabled={isLocked} />
          </SettingRow>
        )}
        ListFooterComponent={
          <View padding={20} flexAlignItems="center">
            <SearchState {...search} />
          </View>
        }
      />
    </KeyboardAvoidingPage>
  )
}

function SearchState({ status, results, retry }: ReturnType<typeof useTopicSearch>) {
  if (status === 'loading') return <ActivityIndicator color={colors.cyan} />
  if (status === 'failed') return <RetryButton onRetry={retry} />
  if (!results || results.nextCursor) return null
  return (
    <Text size="small" colorScheme="secondary">
      {results.topics.length === 0 ? 'Topik tidak ditemukan' : 'Sudah ditampilkan semua'}
    </Text>
  )
}
