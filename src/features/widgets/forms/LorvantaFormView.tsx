import { isNotFound } from '@/core/data/errors'
import { plainHook } from '@/core/data/queryHooks'
import { refetchSources } from '@/core/data/refetchSources'
import { ReloadNotice } from '@/shell/ReloadNotice'
import FindFormByIDQuery from '../operations/FindFormByIDQuery'
import { FormView } from './FormView'

const useForm = plainHook(FindFormByIDQuery)

/** A form inside a story. Renders nothing while it loads, or if it no longer exists. */
export function LorvantaFormView({ id }: { id: string }) {
  const query = useForm({
    variables: { id },
    context: { singleFetch: true },
    notifyOnNetworkStatusChange: true,
  })
  const form = query.data?.FindFormByID
  if (form) return <FormView key={form.id} form={form} />
  if (query.loading || !query.error || isNotFound(query.error)) return null
  // The story's text asks the reader to fill in the form, so a failure must be visible.
  return <ReloadNotice title="Gagal memuat formulir" onRetry={() => refetchSources(query)} />
}
