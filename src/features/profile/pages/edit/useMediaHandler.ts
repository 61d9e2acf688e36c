import { mutationHook } from '@/core/data/queryHooks'
import { toMediaInput, upload } from '../../images/upload'
import CreateMediaMutation from '../../operations/CreateMediaMutation'

const useCreateMediaMutation = mutationHook(CreateMediaMutation)

/** Uploads a picture, given as a data URL, and creates its media record, whose id a profile refers to. */
export function useMediaHandler() {
  const [createMedia] = useCreateMediaMutation()
  return async (file: string, title?: string) => {
    const media = { id: '', ...toMediaInput(await upload(file), title) }
    const { data } = await createMedia({ variables: { media } })
    const { id, externalURL } = data?.CreateMedia ?? {}
    if (!id || !externalURL) throw new Error('The media record has no address')
    return { id, externalURL }
  }
}
