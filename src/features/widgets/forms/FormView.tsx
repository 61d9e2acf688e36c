import { useRef, useState } from 'react'
import { View as NativeView } from 'react-native'
import { AuthHelper } from '@/core/data/AuthHelper'
import { plainHook } from '@/core/data/queryHooks'
import type { CurrentUser, Form } from '@/core/data/types'
import { useMember } from '@/core/records/useMember'
import HasCurrentUserSubmittedAnswerQuery from '@/features/comments/operations/HasCurrentUserSubmittedAnswerQuery'
import { settings } from '@/settings'
import { Coverable } from '@/shell/Coverable'
import { t } from '@/shell/texts'
import { Button, getTheme, ThemeProvider, Thumbnail, useUikit, View } from '@/uikit'
import { FormContent } from './FormContent'
import { FormHeader } from './FormHeader'
import { useScrollBack } from './useScrollBack'

const NO_END = '0001-01-01T00:00:00Z'
const gapStyle = { gap: 12 }

const useHasAnswered = plainHook(HasCurrentUserSubmittedAnswerQuery)

export function FormView({ form }: { form: Form }) {
  const { toCDN } = useUikit()
  const formRef = useRef<NativeView>(null)
  const scrollBack = useScrollBack()
  const cover = form.coverMedia?.externalURL
  return (
    // Always the light theme: the editors choose a background colour that fits its dark text.
    <ThemeProvider theme={getTheme('default-light')}>
      <NativeView ref={formRef} collapsable={false} style={{ width: '100%' }}>
        <View
          qaTag="form"
          width="100%"
          padding={12}
          borderRadius={6}
          style={[gapStyle, { backgroundColor: form.backgroundColor ?? undefined }]}
        >
          {cover ? <Thumbnail rounded variant="wide" src={toCDN(cover, 'best', 640)} /> : null}
          {/* After the submission a short thank-you text replaces the questions. Without `scrollBack` the reader would
              only see the story's text below the form. */}
          <FormState form={form} onSent={() => scrollBack(formRef.current)} />
        </View>
      </NativeView>
    </ThemeProvider>
  )
}

interface FormStateProps {
  form: Form
  onSent: () => void
}

function FormState({ form, onSent }: FormStateProps) {
  const [mountedAt] = useState(Date.now)
  const { user, isSignedIn, loading } = useMember()
  if (form.endDate !== NO_END && Date.parse(form.endDate ?? '') <= mountedAt) {
    return (
      <FormHeader
        theme={form}
        title={t('form:ended', 'Periode sudah berakhir')}
        description={t(
          'form:thanks',
          'Terima kasih bagi yang sudah ikut berpartisipasi dalam mengisi formulir ini.',
        )}
      />
    )
  }
  const replacement = loading ? <LoadingHeader form={form} /> : <LoginPrompt form={form} />
  // `Coverable` keeps the form mounted, so that the typed answers aren't lost when the reader's record is refetched or
  // the session ends.
  return (
    <Coverable owner={user?.id} instead={isSignedIn ? null : replacement} style={gapStyle}>
      {user && <ReaderForm form={form} user={user} onSent={onSent} />}
    </Coverable>
  )
}

const LoginPrompt = ({ form }: { form: Form }) => (
  <>
    <FormHeader
      theme={form}
      description="Kamu harus masuk atau daftar terlebih dahulu untuk mengisi formulir."
    />
    <Button block variant="primary" onClick={() => AuthHelper.requireLogin()}>
      {t('common:sign-or-register', 'Masuk / Daftar')}
    </Button>
  </>
)

function ReaderForm({ form, user, onSent }: FormStateProps & { user: CurrentUser }) {
  const { data, loading } = useHasAnswered({
    variables: { objectID: form.id },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    context: { singleFetch: true },
    notifyOnNetworkStatusChange: true,
  })
  const getReplacement = () => {
    if (loading) return <LoadingHeader form={form} />
    if (!data?.HasCurrentUserSubmittedAnswer) return null
    const received = t(
      'form:data-received',
      `Data kamu sudah masuk dan sudah terdaftar sebagai partisipan, untuk informasi lebih lanjut email ${settings.PROGRAMME_EMAIL}`,
    )
    return (
      <FormHeader
        theme={form}
        title={form.completedResponseTitle || t('common:thanks', 'Terima kasih')}
        description={form.completedResponse || received}
      />
    )
  }
  const questions = form.pages?.[0]?.questions ?? []
  return (
    <Coverable instead={getReplacement()} style={gapStyle}>
      <FormHeader theme={form} title={form.title} description={form.description} />
      {questions.length > 0 && (
        <FormContent
          currentUser={user}
          theme={form}
          formID={form.id}
          questions={questions}
          onSent={onSent}
        />
      )}
    </Coverable>
  )
}

const LoadingHeader = ({ form }: { form: Form }) => (
  <FormHeader
    loading
    theme={form}
    title="Menyiapkan Form"
    description={
      'Menyiapkan data form anda agar\nanda bisa berpartisipasi dengan segera.\nMohon tunggu.'
    }
  />
)
