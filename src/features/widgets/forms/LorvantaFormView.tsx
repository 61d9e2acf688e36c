import { plainHook } from '@/core/data/queryHooks'
import FindFormByIDQuery from '../operations/FindFormByIDQuery'
import { FormView } from './FormView'

const useForm = plainHook(FindFormByIDQuery)

/** A form inside a story. It takes no room until it has arrived. */
export function LorvantaFormView({ id }: { id: string }) {
  const form = useForm({ variables: { id }, context: { singleFetch: true } }).data?.FindFormByID
  return form ? <FormView key={form.id} form={form} /> : null
}
