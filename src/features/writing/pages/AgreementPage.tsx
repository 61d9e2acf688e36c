import { Pressable, ScrollView } from 'react-native'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { Checkbox, colors, Separator, Text, useTheme, View } from '@/uikit'
import { useEditorStore, useStoryEditor } from '../editor/stores/StoryEditorContext'
import { AgreementRules } from '../publish/AgreementRules'
import { PublishButton } from '../publish/PublishButton'

export default function AgreementPage() {
  const { dispatch } = useEditorStore()
  const { common } = useTheme()
  const isChecked = useStoryEditor(({ editorState }) => editorState.isAgreementChecked)
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ padding: 20, gap: 16 }}
    >
      <Text fontWeight="bold">
        {t(
          'editor:agreement-intro',
          'Dengan mempublikasikan konten di lorvanta, Anda setuju dengan:',
        )}
      </Text>
      <Separator />
      <AgreementRules />
      <Separator />
      <Pressable
        role="checkbox"
        aria-checked={isChecked}
        onPress={() => dispatch({ type: 'set_agreement_checked', isAgreementChecked: !isChecked })}
        style={[row, { backgroundColor: colors[common.background.secondary] }]}
      >
        <View aria-hidden style={{ pointerEvents: 'none' }}>
          <Checkbox checked={isChecked} />
        </View>
        <View flex={1}>
          <Text size="small">
            {t(
              'editor:agreement-confirmation',
              'Saya sudah membaca, memahami, dan setuju terhadap ketentuan di atas.',
            )}
          </Text>
        </View>
      </Pressable>
      <PublishButton
        event={EventTypes.CLICK_AGREEMENT_POPUP}
        text={t('editor:send-writing', 'Kirim Tulisan')}
        disabled={!isChecked}
      />
    </ScrollView>
  )
}

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 12,
  borderRadius: 6,
} as const
