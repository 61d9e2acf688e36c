import { ScrollView } from 'react-native'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { Icon, Text, useTheme, View } from '@/uikit'
import { useStoryEditor } from '../editor/stores/StoryEditorContext'
import { adultMark } from '../publish/marks'
import { PublishButton } from '../publish/PublishButton'
import { SettingRow } from '../publish/SettingRow'
import { useRedirectWithoutDraft } from '../publish/useDraftSetting'

const SHOWN_SUMMARY_LENGTH = 80
const moderatedRoles = ['Basic', 'Reader']

export default function PrePublishPage() {
  const navigation = useStackNavigation()
  useRedirectWithoutDraft()
  const { slug = '' } = useRouteParams<'PrePublishStory'>()
  const draft = useStoryEditor(({ draftData }) => draftData)
  const role = useFindCurrentUserQuery().data?.FindCurrentUser?.role?.name ?? ''
  const rows = [
    ['SummarySocialEditor', 'Summary Social (harus diisi)', shorten(draft.leadText)],
    ['SelectChannelEditor', 'Channel (harus diisi)', draft.channel?.name ?? ''],
    ['SelectTopicEditor', 'Topic', draft.topics.map(({ name }) => name).join(', ')],
    ['SelectMarkAsEditor', 'Mark As', draft[adultMark.name] ? adultMark.label : ''],
  ] as const
  return (
    <View flex={1}>
      <ScrollView>
        {rows.map(([picker, title, subtitle]) => (
          <SettingRow
            key={picker}
            title={title}
            subtitle={subtitle}
            onPress={() => navigation.navigate(picker, { slug })}
          >
            <Icon name="chevron-next" tintColor="secondary" />
          </SettingRow>
        ))}
        {moderatedRoles.includes(role) && <ModerationInfo />}
      </ScrollView>
      {draft.status === 'PUBLISHED' && (
        <View paddingX={20} paddingY={12}>
          <PublishButton event={EventTypes.CLICK_UPDATE} />
        </View>
      )}
    </View>
  )
}

const shorten = (text: string) =>
  text.length > SHOWN_SUMMARY_LENGTH ? `${text.slice(0, SHOWN_SUMMARY_LENGTH)}...` : text

function ModerationInfo() {
  const { common } = useTheme()
  return (
    <View margin={20} padding={12} borderRadius={6} backgroundColor={common.background.secondary}>
      <Text size="small" color="red">
        {t(
          'editor:modeeration-info',
          'Konten yang kamu submit akan melalui proses moderasi dan tidak dapat diubah selama proses tersebut.',
        )}
      </Text>
    </View>
  )
}
