import { getErrorMessage } from './getErrorMessage'

export const BLOCK_LIMIT = 10

export const BLOCK_LIMIT_REACHED = 'Gagal, kamu melebihi batas blokir pengguna'
export const BLOCK_FAILED = 'Maaf, sedang terjadi kesalahan, silahkan coba beberapa saat lagi'

/** What a reader is told whose block the server has refused. */
export const describeRefusedBlock = (error: Error) =>
  getErrorMessage(error).includes('reached maximum') ? BLOCK_LIMIT_REACHED : BLOCK_FAILED
