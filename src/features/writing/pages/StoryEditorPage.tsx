import { use, useEffect, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TNCConfigType } from '@/core/data/TNCConfigType'
import { TNCProviderHelper } from '@/core/data/TNCProviderHelper'
import type { CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import LoginPage from '@/features/account/pages/LoginPage'
import { LoadingView } from '@/features/feed/LoadingView'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { BannerSpacer } from '@/shell/alerts/first'
import { ServerDown } from '@/shell/ServerDown'
import { ArtworkStateView, Button, useTheme, View } from '@/uikit'
import { EditorSession } from '../editor/EditorSession'
import { LorvantaEditor } from '../editor/LorvantaEditor'
import { MountEditorSessionContext } from '../editor/StoryEditorWrapper'
import { useStoryEditor } from '../editor/stores/StoryEditorContext'
import { TextEditorHeader } from '../editor/TextEditorHeader'
import { useFindOrCreateDraft } from '../editor/useFindOrCreateDraft'

export default function StoryEditorPage() {
  const { top, bottom } = useSafeAreaInsets()
  const { common } = useTheme()
  const mountEditorSession = use(MountEditorSessionContext)
  useEffect(() => mountEditorSession(<EditorSession />), [mountEditorSession])

  const { data, loading, error, refetch } = useFindCurrentUserQuery()
  const user = data?.FindCurrentUser
  // The user whose editor is open. The editor stays open when the session ends, so that no text is lost. When another
  // user logs in, the editor closes, and the unsaved text stays stored on the phone for its writer.
  const [writer, setWriter] = useState<CurrentUser>()
  const hasAgreed = user?.userTermsAndConditionsAgreement?.status === 'AGREED'
  if (user && user.id !== writer?.id && (writer || hasAgreed)) {
    setWriter(hasAgreed ? user : undefined)
  }
  // If the session ends before a draft has loaded, the login replaces the editor: there is no text to lose yet, and a
  // guest can't load a draft.
  const hasDraft = useStoryEditor(({ editorState }) => editorState.draft !== null)
  if (writer && data && !user && !hasDraft) setWriter(undefined)

  function renderContent() {
    if (writer) return <DraftEditor key={writer.id} user={writer} />
    if (loading) return <LoadingView />
    if (error) return <ServerDown onRetry={() => refetch()} />
    return user ? <TermsGate /> : <LoginPage shouldGoBack={false} />
  }

  return (
    <View
      flex={1}
      paddingTop={top}
      paddingBottom={bottom}
      backgroundColor={common.background.primary}
    >
      <TextEditorHeader hasAgreed={Boolean(writer)} />
      <BannerSpacer />
      <KeyboardAvoidingPage>{renderContent()}</KeyboardAvoidingPage>
    </View>
  )
}

function DraftEditor({ user }: { user: CurrentUser }) {
  const { query } = useRouteParams<'StoryEditor'>()
  const [{ data, ...state }, refetch] = useFindOrCreateDraft(user.id)
  if (!data) return <RecordFallback {...state} onRetry={refetch} placeholder={<LoadingView />} />
  return (
    <LorvantaEditor
      {...data}
      user={user}
      isComeFromMyContent={Boolean(new URLSearchParams(query).get('myContent'))}
      onOutdated={refetch}
    />
  )
}

const TermsGate = () => (
  <ArtworkStateView
    type="account-not-active"
    title="Perlu Persetujuan"
    description="Akun kamu belum menyetujui Ketentuan dan Kebijakan Privasi"
  >
    <View width="100%" marginTop={16} paddingX={20}>
      <Button
        block
        variant="primary"
        onClick={() => TNCProviderHelper.showTNCModal(TNCConfigType.NEED_APPROVAL_WITH_DISCLAIMER)}
      >
        Beri Persetujuan
      </Button>
    </View>
  </ArtworkStateView>
)
