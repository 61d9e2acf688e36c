import { useState } from 'react'
import { mutationHook } from '@/core/data/queryHooks'
import type { CurrentUser, FormQuestion, HasCurrentUserSubmittedAnswer } from '@/core/data/types'
import AnswerFormMutation from '@/features/comments/operations/AnswerFormMutation'
import HasCurrentUserSubmittedAnswerQuery from '@/features/comments/operations/HasCurrentUserSubmittedAnswerQuery'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { Button } from '@/uikit'
import { type ByQuestion, formAnswersDefaultValue, validate } from './answers'
import { FormContentQuestionItem } from './FormContentQuestionItem'
import type { FormTheme } from './FormQuestionWrapper'

interface Props {
  currentUser: CurrentUser
  theme: FormTheme
  formID: string
  questions: readonly FormQuestion[]
  onSent: () => void
}

const useAnswerForm = mutationHook(AnswerFormMutation)

/** The questions of a form and the button that sends their answers. */
export function FormContent({ currentUser, theme, formID, questions, onSent }: Props) {
  const [answers, setAnswers] = useState(() => formAnswersDefaultValue(questions, currentUser))
  const [errors, setErrors] = useState<ByQuestion>({})
  const [uploads, setUploads] = useState(0)
  const { send, isSending } = useSendAnswers(formID, onSent)

  const onChange = (id: string, value: string) => {
    setAnswers(now => ({ ...now, [id]: value }))
    setErrors(now => ({ ...now, [id]: '' }))
  }
  const submit = () => {
    const faults = validate(questions, answers, t)
    setErrors(faults)
    if (Object.keys(faults).length > 0) return
    send(questions.map(({ id }) => ({ questionID: id, value: answers[id] ?? '' })))
  }
  return (
    <>
      {questions.map(question => (
        <FormContentQuestionItem
          key={question.id}
          question={question}
          value={answers[question.id] ?? ''}
          errorText={errors[question.id]}
          onChange={onChange}
          onUploading={isUploading => setUploads(now => now + (isUploading ? 1 : -1))}
          theme={theme}
        />
      ))}
      {/* A form is answered once, so it waits for a file that is still on its way. */}
      <Button block variant="primary" disabled={isSending || uploads > 0} onClick={submit}>
        {isSending ? t('common:sending', 'Sedang dikirim...') : t('common:send', 'Kirim')}
      </Button>
    </>
  )
}

function useSendAnswers(formID: string, onSent: () => void) {
  const { triggerAlert } = useAlert()
  const [answerForm, { loading }] = useAnswerForm()
  const send = (answers: { questionID: string; value: string }[]) =>
    void answerForm({
      variables: { answers: { formID, answers } },
      update(cache, { data }) {
        if (!data?.AnswerForm) return
        onSent()
        cache.writeQuery<HasCurrentUserSubmittedAnswer>({
          query: HasCurrentUserSubmittedAnswerQuery.query,
          variables: { objectID: formID },
          data: { HasCurrentUserSubmittedAnswer: true },
        })
        const message = t('form:alert.success', 'Data berhasil terkirim')
        triggerAlert({ message, variant: 'success', position: 'sticky' })
      },
      onError() {
        const message = t('form:alert.failed', 'Gagal mengirim data')
        triggerAlert({ message, variant: 'danger', position: 'sticky' })
      },
    })
  return { send, isSending: loading }
}
