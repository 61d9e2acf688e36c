/*
 * Renders the heading, one row per reason and, for `OTHERS`, the text field. It holds no state:
 * the choice and the text come in as props and go back through the two callbacks. A row and the
 * radio in it call the same callback with the same reason, so it doesn't matter which of them is
 * pressed.
 */
import type { ReportObjectType, ReportType } from '@/core/data/schemaTypes'
import { FormInput, ListItem, Radio, Text, View } from '@/uikit'
import { getReportExplanation, getReportsType } from './reportTexts'

interface Props {
  objectType: ReportObjectType
  /** The name of the reported object's type. */
  title: string
  /**
   * Undefined until the first choice, when no radio is selected.
   */
  reason: ReportType | undefined
  onReasonChange: (reason: ReportType) => void
  /**
   * Kept by the parent, so the text survives when the reader picks another reason, which removes
   * the field, and then returns to `OTHERS`.
   */
  description: string
  onDescriptionChange: (description: string) => void
  /**
   * Shows the error under the field. It has no effect with other reasons, as the field isn't
   * rendered.
   */
  isTooShort: boolean
}

/**
 * Used for both the displayed maximum and the input's own limit, which have to agree.
 */
const MAX_DESCRIPTION_LENGTH = 80

/** The reasons for a report. "Lainnya" adds a text field for the reader's own words. */
export function ReportContent(props: Props) {
  const { objectType, title, reason, onReasonChange, description, onDescriptionChange } = props
  return (
    <>
      <View paddingX={20} paddingTop={16} paddingBottom={8}>
        <Text fontWeight="medium">{`Laporkan ${title}`}</Text>
        <Text size="small" colorScheme="secondary">
          {getReportExplanation(title.toLowerCase())}
        </Text>
      </View>
      {getReportsType(objectType).map(([type, text], index) => (
        <ListItem
          key={type}
          qaTag={`option-report-${index}`}
          data={{ title: text }}
          onPress={() => onReasonChange(type)}
          leftAddon={
            <Radio
              name="report"
              qaTag={`radio-btn-option-report-${index}`}
              selected={type === reason}
              onPress={() => onReasonChange(type)}
            />
          }
        />
      ))}
      {reason === 'OTHERS' && (
        <View paddingX={20} paddingBottom={16}>
          <FormInput
            type="textarea"
            qaTag="input-report"
            placeholder="Tulis alasan anda..."
            numberOfLines={4}
            maximumCharacter={MAX_DESCRIPTION_LENGTH}
            errorText={props.isTooShort ? 'Minimal 5 karakter' : undefined}
            inputProps={{
              value: description,
              maxLength: MAX_DESCRIPTION_LENGTH,
              onChange: onDescriptionChange,
            }}
          />
        </View>
      )}
    </>
  )
}
