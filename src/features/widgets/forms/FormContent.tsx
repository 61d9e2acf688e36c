import type { ApolloCache } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { isStoredForReplay } from '@/core/data/client/refusals'
import { lookUpContext, lookUpOutcome } from '@/core/data/lookUpOutcome'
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
import { useScrollBack } from './useScrollBack'

interface Props {
  currentUser: CurrentUser
  theme: FormTheme
  formID: string
  questions: readonly FormQuestion[]
  onSent: () => void
}

const useAnswerForm = mutationHook(AnswerFormMutation)

/** The questions of a form, and the button that submits the answers. */
export function FormContent({ currentUser, theme, formID, questions, onSent }: Props) {
  const [answers, setAnswers] = useState(() => formAnswersDefaultValue(questions, currentUser))
  const [errors, setErrors] = useState<ByQuestion>({})
  const [uploads, setUploads] = useState(0)
  const { send, isSending } = useSendAnswers(formID, onSent)
  const items = useRef(new Map<string, View | null>())
  const scrollBack = useScrollBack()

  const onChange = (id: string, value: string) => {
    setAnswers(current => ({ ...current, [id]: value }))
    setErrors(current => ({ ...current, [id]: '' }))
  }
  const submit = () => {
    const newErrors = validate(questions, answers, t)
    setErrors(newErrors)
    const firstInvalid = questions.find(({ id }) => newErrors[id])
    // The first wrong answer may be above the visible part. Without scrolling there, the button would seem to do
    // nothing.
    if (firstInvalid) return scrollBack(items.current.get(firstInvalid.id))
    send(questions.map(({ id }) => ({ questionID: id, value: answers[id] ?? '' })))
  }
  return (
    <>
      {questions.map(question => (
        <View
          key={question.id}
          ref={item => void items.current.set(question.id, item)}
          collapsable={false}
        >
          <FormContentQuestionItem
            question={question}
            value={answers[question.id] ?? ''}
            errorText={errors[question.id]}
            onChange={onChange}
            onUploading={isUploading => setUploads(current => current + (isUploading ? 1 : -1))}
            theme={theme}
          />
        </View>
      ))}
      {/* A form can be submitted only once, so the button is disabled while a file is being uploaded. */}
      <Button block variant="primary" disabled={isSending || uploads > 0} onClick={submit}>
        {isSending ? t('common:sending', 'Sedang dikirim...') : t('common:send', 'Kirim')}
      </Button>
    </>
  )
}

function useSendAnswers(formID: string, onSent: () => void) {
  const client = useApolloClient()
  const { triggerAlert } = useAlert()
  const [answerForm, { loading }] = useAnswerForm()
  const submissionQuery = {
    query: HasCurrentUserSubmittedAnswerQuery.query,
    variables: { objectID: formID },
  }

  const finish = (cache: ApolloCache) => {
    onSent()
    const data = { HasCurrentUserSubmittedAnswer: true }
    cache.writeQuery<HasCurrentUserSubmittedAnswer>({ ...submissionQuery, data })
    const message = t('form:alert.success', 'Data berhasil terkirim')
    triggerAlert({ message, variant: 'success', position: 'sticky' })
  }
  /**
   * After an error the server may still have saved the answers, if only its response was lost. It would reject a second
   * submission.
   */
  const finishIfReceived = async () => {
    const result = await lookUpOutcome(() =>
      client.query<HasCurrentUserSubmittedAnswer>({
        ...submissionQuery,
        fetchPolicy: 'no-cache',
        context: lookUpContext,
      }),
    )
    if (result?.data?.HasCurrentUserSubmittedAnswer) finish(client.cache)
  }

  const send = (answers: { questionID: string; value: string }[]) =>
    void answerForm({
      variables: { answers: { formID, answers } },
      update(cache, { data }) {
        if (data?.AnswerForm) finish(cache)
      },
      onError(error) {
        // The mutation was stored, and is sent after the login.
        if (isStoredForReplay(error)) return
        const message = t('form:alert.failed', 'Gagal mengirim data')
        triggerAlert({ message, variant: 'danger', position: 'sticky' })
        void finishIfReceived()
      },
    })
  return { send, isSending: loading }
}
