import { Checkbox } from '@/uikit'
import { useStoryEditor } from '../editor/stores/StoryEditorContext'
import { adultMark } from '../publish/marks'
import { SettingRow } from '../publish/SettingRow'
import { useDraftSetting } from '../publish/useDraftSetting'

export default function SelectMarkAsPage() {
  const isLocked = useStoryEditor(({ editorState }) => editorState.disableEditing)
  const [isMarked, setIsMarked] = useDraftSetting(adultMark.name, checked => ({
    type: 'set_age_restriction',
    checked,
  }))
  return (
    <SettingRow
      role="checkbox"
      aria-checked={isMarked}
      title={adultMark.label}
      disabled={isLocked}
      onPress={() => setIsMarked(!isMarked)}
    >
      <Checkbox checked={isMarked} disabled={isLocked} />
    </SettingRow>
  )
}
