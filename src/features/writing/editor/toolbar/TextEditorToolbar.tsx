import { Fragment, useState } from 'react'
import { ScrollView } from 'react-native'
import type { StoryPublicationSubmission } from '@/core/data/types'
import { Separator, useTheme, View } from '@/uikit'
import { postMessage } from '../bridge/postMessage'
import { IconButton } from '../IconButton'
import type { FormatAction, ToolbarButton, ToolbarStatusMap } from '../rules/configsToolbar'
import { useStoryEditor } from '../stores/StoryEditorContext'
import { HeadingModalSlider } from './HeadingModalSlider'
import { RejectionReasonsSheet, useRejectionNotice } from './RejectionReasonsSheet'
import { useImageInsertion } from './useImageInsertion'

interface Props {
  configs: ToolbarStatusMap
  onConfigsChange: (configs: ToolbarStatusMap) => void
  submission?: StoryPublicationSubmission | null
}

const buttons = [
  { action: 'rejected-info', label: 'Alasan ditolak' },
  { action: 'text-format', label: 'Jenis teks', endsGroup: true },
  { action: 'bold', label: 'Tebal' },
  { action: 'italic', label: 'Miring' },
  { action: 'underline', label: 'Garis bawah', endsGroup: true },
  { action: 'link', label: 'Tautan' },
  { action: 'quote', label: 'Kutipan' },
  { action: 'bulleted-list', label: 'Daftar berpoin' },
  { action: 'numbered-list', label: 'Daftar bernomor' },
] satisfies { action: ToolbarButton; label: string; endsGroup?: boolean }[]

const statusColors = {
  ACTIVE: 'blue',
  DANGER: 'red',
  INACTIVE: undefined,
  DISABLED: undefined,
} as const

export function TextEditorToolbar({ configs, onConfigsChange, submission }: Props) {
  const isLocked = useStoryEditor(({ editorState }) => editorState.disableEditing)
  const [isChoosingHeading, setIsChoosingHeading] = useState(false)
  const rejection = useRejectionNotice(submission)

  function pressButton(action: (typeof buttons)[number]['action']) {
    if (action === 'rejected-info') rejection?.open()
    else if (action === 'text-format') setIsChoosingHeading(true)
    else applyFormat(action)
  }

  function applyFormat(action: FormatAction) {
    postMessage({ type: 'toolbar_action', action })
    // Shown until the editor page sends the real state with `update_toolbar_status`.
    const status = configs[action]?.status === 'INACTIVE' ? 'ACTIVE' : 'INACTIVE'
    onConfigsChange({ ...configs, [action]: { ...configs[action], status } })
  }

  return (
    <View>
      <Separator />
      <View flexDirection="row" flexAlignItems="center" paddingX={4}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="always"
        >
          {buttons.map(({ action, label, endsGroup }) => {
            const entry = configs[action]
            if (!entry || (action === 'rejected-info' && !rejection)) return null
            const status = isLocked ? 'DISABLED' : entry.status
            return (
              <Fragment key={action}>
                <IconButton
                  icon={entry.icon}
                  label={label}
                  color={statusColors[status]}
                  isOn={status === 'ACTIVE'}
                  disabled={status === 'DISABLED'}
                  onPress={() => pressButton(action)}
                />
                {endsGroup && <Divider />}
              </Fragment>
            )
          })}
        </ScrollView>
        <Divider />
        <ImageButton isAvailable={(configs['insert-image']?.status ?? 'DISABLED') !== 'DISABLED'} />
      </View>
      <HeadingModalSlider
        isVisible={isChoosingHeading}
        activeVariant={configs['text-format']?.variant}
        onClose={() => setIsChoosingHeading(false)}
      />
      {rejection && <RejectionReasonsSheet {...rejection} />}
    </View>
  )
}

function ImageButton({ isAvailable }: { isAvailable: boolean }) {
  const [dialog, openPicker] = useImageInsertion()
  const isDisabled = useStoryEditor(
    ({ editorState: state }) =>
      state.uploadStatus || state.isLoadImagePicker || state.disableEditing,
  )
  return (
    <>
      <IconButton
        icon="add_photo"
        label="Gambar"
        disabled={isDisabled || !isAvailable}
        onPress={openPicker}
      />
      {dialog}
    </>
  )
}

function Divider() {
  const { common } = useTheme()
  return (
    <View width={1} height={24} flexAlignSelf="center" backgroundColor={common.component.outline} />
  )
}
