/*
 * Renders the input for each type of form question. The exported components are thin: text
 * questions go through `TextAnswer`, choices through `DropdownBase` and dates to a picker, and all
 * of them take their label, help and error from `getFieldProps`. No component here stores an
 * answer: it arrives as `value`, and a change leaves through `onChange` with the question's id.
 */
import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import type { FormQuestion } from '@/core/data/types'
import type { Option } from '@/platform/pickers'
import { DateTimePicker, FormInput, FormInputSelect } from '@/uikit'
import { FormInputLimits } from './FormInputLimits'

export interface TemplateProps {
  question: FormQuestion
  /**
   * The answer is a text for every type, and empty if there is none. A date is written as
   * "yyyy-MM-dd".
   */
  value: string
  errorText?: string
  onChange: (questionID: string, value: string) => void
  /** Called at the start and the end of an upload. */
  onUploading: (isUploading: boolean) => void
}

const { MAX_NAME_LENGTH, NAME_REGEX, MAX_PHONE_LENGTH, PHONE_REGEX } = FormInputLimits

export const TemplateName = (props: TemplateProps) => (
  <TextAnswer {...props} type="text" maximum={MAX_NAME_LENGTH} pattern={NAME_REGEX} />
)

export const TemplatePhone = (props: TemplateProps) => (
  <TextAnswer {...props} type="tel" maximum={MAX_PHONE_LENGTH} pattern={PHONE_REGEX} />
)

export const GeneralText = (props: TemplateProps) => (
  <TextAnswer {...props} type="text" maximum={FormInputLimits.MAX_TEXT_LENGTH} />
)

export const GeneralParagraph = (props: TemplateProps) => (
  <TextAnswer {...props} type="textarea" maximum={FormInputLimits.MAX_PARAGRAPH_LENGTH} />
)

export const TemplateGender = (props: TemplateProps) => (
  <DropdownBase {...props} options={genders} />
)

/**
 * The values must equal the lower-cased gender that `formAnswersDefaultValue` fills in, or the
 * profile's gender would match no option.
 */
const genders = [
  { value: 'male', label: 'Laki-laki' },
  { value: 'female', label: 'Perempuan' },
]

/**
 * A choice's text is both its value and its label, so the stored answer is the text that the
 * reader saw.
 */
export function GeneralDropdown(props: TemplateProps) {
  const choices = props.question.addOns?.choices ?? []
  return <DropdownBase {...props} options={choices.map(value => ({ value, label: value }))} />
}

export function GeneralDate(props: TemplateProps) {
  // Noon in UTC is the same day in Jakarta, whose calendar the field shows, and in the phone's time zone.
  const day = parseISO(`${props.value.slice(0, 10)}T12:00:00Z`)
  // An empty answer makes an invalid day. The picker then gets the current date with a
  // placeholder, and `onChange` isn't called until the reader picks a date.
  return (
    <DateTimePicker
      {...getFieldProps(props)}
      value={isValid(day) ? day : new Date()}
      placeholder={isValid(day) ? undefined : 'Masukan tanggal'}
      onChange={date => props.onChange(props.question.id, format(date, 'yyyy-MM-dd'))}
    />
  )
}

interface TextProps extends TemplateProps {
  type: 'text' | 'tel' | 'textarea'
  maximum: number
  /**
   * Tested against the whole new text, not just the typed character. Without it every text is
   * accepted.
   */
  pattern?: RegExp
}

function TextAnswer({ type, maximum, pattern, ...props }: TextProps) {
  const { question, value } = props
  const isAllowed = (text: string) => !pattern || pattern.test(text)
  const onChange = (text: string) => {
    // The profile may have filled in characters that the pattern excludes. Deleting them must be possible.
    const isCorrected = !isAllowed(value) && text.length < value.length
    // With the profile name "Ma’ruf", "Ma’ru" is shorter and is accepted although it still has the
    // excluded character, while "Ma’ruf!" is dropped. Once the value matches the pattern, only
    // matching texts are accepted.
    if (isAllowed(text) || isCorrected) props.onChange(question.id, text)
  }
  return (
    <FormInput
      {...getFieldProps(props)}
      type={type}
      placeholder={question.addOns?.placeholder ?? ''}
      maximumCharacter={maximum}
      inputProps={{
        value,
        maxLength: maximum,
        onChange,
        // A keyboard that corrects words goes on with the rejected one, and its remaining letters would be lost.
        autoCorrect: pattern ? false : undefined,
      }}
    />
  )
}

/**
 * The first option has an empty value, so it is what shows for an unanswered question, and
 * choosing it clears the answer. An empty placeholder also falls back to "Silakan pilih".
 */
function DropdownBase({ options, ...props }: TemplateProps & { options: Option[] }) {
  const { id, addOns } = props.question
  return (
    <FormInputSelect
      {...getFieldProps(props)}
      options={[{ value: '', label: addOns?.placeholder || 'Silakan pilih' }, ...options]}
      value={props.value}
      onChange={value => props.onChange(id, value)}
    />
  )
}

const getFieldProps = ({ question, errorText }: TemplateProps) => ({
  label: question.title ?? '',
  helperText: question.description || undefined,
  required: Boolean(question.isRequired),
  errorText,
})
