import type { ApolloClient } from '@apollo/client'
import { isStoredForReplay } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import type { BlockUser, CurrentUser, UnblockUser } from '@/core/data/types'
import { patchCurrentUser } from '@/core/records/patchCurrentUser'
import { succeedIfSaved } from '@/core/records/succeedIfSaved'
import { getErrorMessage } from './getErrorMessage'
import BlockUserMutation from './operations/BlockUserMutation'
import UnblockUserMutation from './operations/UnblockUserMutation'

export const BLOCK_LIMIT = 10

const refusal = (message: string) => ({ message, variant: 'danger' }) as const
export const blockLimitReached = refusal('Gagal, kamu melebihi batas blokir pengguna')
const failed = refusal('Maaf, sedang terjadi kesalahan, silahkan coba beberapa saat lagi')

/**
 * Blocks or unblocks a user. On success all screens show the change, because they read the reader's cached record.
 * Resolves to the message to show, or to null if the mutation was stored and is sent after the login or the agreement
 * to the terms.
 */
export async function blockOrUnblock(client: ApolloClient, userID: string, isBlocked: boolean) {
  const send = async () => {
    const { data } = await client.mutate<Partial<BlockUser & UnblockUser>>({
      mutation: isBlocked ? BlockUserMutation.mutation : UnblockUserMutation.mutation,
      variables: { userID },
    })
    if (!(data?.BlockUser ?? data?.UnblockUser)) throw new Error('The block was not changed')
  }
  const hasBlocked = ({ blockedUserIDs }: CurrentUser) => Boolean(blockedUserIDs?.includes(userID))
  try {
    await send().catch(succeedIfSaved(client, user => hasBlocked(user) === isBlocked))
  } catch (error) {
    if (isStoredForReplay(error as DataError)) return null
    return getErrorMessage(error as Error).includes('reached maximum') ? blockLimitReached : failed
  }
  patchCurrentUser(client.cache, ({ blockedUserIDs }) => {
    const others = (blockedUserIDs ?? []).filter(id => id !== userID)
    return { blockedUserIDs: isBlocked ? [...others, userID] : others }
  })
  const message = isBlocked ? 'Berhasil memblokir pengguna' : 'Berhasil membuka blokir pengguna'
  return { message, variant: 'success' } as const
}
