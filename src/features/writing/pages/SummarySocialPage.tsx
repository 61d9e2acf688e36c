import { ScrollView } from 'react-native'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { FormInput, Text } from '@/uikit'
import { MAX_SUMMARY_LENGTH } from '../editor/rules/limits'
import { useDraftSetting } from '../publish/useDraftSetting'

export default function SummarySocialPage() {
  const [text, setText, isLocked] = useDraftSetting('leadText', summary => ({
    type: 'set_summary',
    summary,
  }))
  return (
    <KeyboardAvoidingPage>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: 20, gap: 12 }}
      >
        <Text size="small" colorScheme="secondary">
          Tambahkan ringkasan tulisan Anda, dengan minimal 50 karakter dan maksimal 200 karakter.
          Ringkasan ini akan digunakan untuk kebutuhan di media social
        </Text>
        <FormInput
          type="textarea"
          accessibilityLabel="Summary Social"
          maximumCharacter={MAX_SUMMARY_LENGTH}
          inputProps={{
            disabled: isLocked,
            value: text,
            onChange: setText,
            maxLength: MAX_SUMMARY_LENGTH,
            autoFocus: true,
          }}
        />
      </ScrollView>
    </KeyboardAvoidingPage>
  )
}
