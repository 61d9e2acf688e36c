import type { ComponentType } from 'react'
import { FileUploader } from './FileUploader'
import { FormQuestionWrapper, type FormTheme } from './FormQuestionWrapper'
import {
  GeneralDate,
  GeneralDropdown,
  GeneralParagraph,
  GeneralText,
  TemplateGender,
  TemplateName,
  TemplatePhone,
  type TemplateProps,
} from './templates'

const templates: Record<string, ComponentType<TemplateProps>> = {
  NAME: TemplateName,
  PHONE: TemplatePhone,
  GENDER: TemplateGender,
  BIRTHDATE: GeneralDate,
  DATE: GeneralDate,
  COMMENT: GeneralParagraph,
  DROPDOWN: GeneralDropdown,
  UPLOAD_FILE: FileUploader,
}

export function FormContentQuestionItem({ theme, ...props }: TemplateProps & { theme: FormTheme }) {
  const Template = templates[props.question.type ?? ''] ?? GeneralText
  return (
    <FormQuestionWrapper accentColor={theme.accentColor}>
      <Template {...props} />
    </FormQuestionWrapper>
  )
}
