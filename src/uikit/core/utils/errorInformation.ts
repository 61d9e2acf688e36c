/**
 * Turns a failed request into the texts of an error dialog. Only the first GraphQL error counts:
 * its code selects an Indonesian title and message from a table, while the server's own text is
 * passed along separately, so that the dialog can show both. A request without such an error still
 * gets a general title and message. The same shape with empty texts is available for a dialog that
 * has nothing to show yet.
 */
interface RequestError {
  graphQLErrors?: readonly {
    message?: string
    extensions?: { code?: unknown; message?: unknown }
  }[]
}

export interface ErrorInformation {
  errorTitle: string
  errorMessage: string
  /** The message from the server. If `prefix` is true, it starts with "| ". */
  errorGraphQL: string
}

type Row = readonly [title: string, message: string]

/**
 * Used when the error has no code or one that is not in the table.
 */
const fallback: Row = ['Oops!', 'Gagal melakukan perintah, silakan coba beberapa saat lagi!']

/**
 * Keys are matched exactly, including case. In a Map, a code such as "constructor" finds nothing,
 * whereas a plain object would return an inherited member.
 */
const table = new Map<string, Row>(
  Object.entries({
    OK: ['OK', 'Proses berhasil dilakukan!'],
    Canceled: ['Canceled', 'Proses telah dibatalkan!'],
    Unknown: ['Unknown', 'Terjadi kesalahan, silakan coba beberapa saat lagi!'],
    InvalidArgument: [
      'Invalid Argument',
      'Perintah yang dimasukkan tidak valid, silakan cek kembali!',
    ],
    DeadlineExceeded: [
      'Deadline Exceeded',
      'Proses telah berakhir! Silakan coba beberapa saat lagi!',
    ],
    NotFound: ['Not Found', 'Perintah tidak dapat dilakukan karena data tidak dapat ditemukan.'],
    AlreadyExists: ['Already Exists', 'Perintah tidak dapat dilakukan karena data sudah tersedia.'],
    PermissionDenied: [
      'Permission Denied',
      'Anda tidak memiliki izin untuk melakukan perintah tersebut!',
    ],
    ResourceExhausted: [
      'Resource Exhausted',
      'Terdapat masalah pada sistem, silakan coba beberapa saat lagi!',
    ],
    FailedPrecondition: [
      'Failed Precondition',
      'Proses tidak dapat dilanjutkan karena terjadi penolakan dari sistem.',
    ],
    Aborted: ['Aborted', 'Terjadi kesalahan pada sistem, silakan coba beberapa saat lagi!'],
    OutOfRange: [
      'Out Of Range',
      'Perintah tidak dapat dilakukan, silakan coba beberapa saat lagi!',
    ],
    Unimplemented: [
      'Unimplemented',
      'Perintah tidak dapat dilakukan karena sistem tidak mendukung perintah tersebut.',
    ],
    Internal: ['Internal', 'Terjadi kesalahan pada sistem, silakan coba beberapa saat lagi!'],
    Unavailable: [
      'Unavailable',
      'Saat ini service sedang tidak tersedia, silakan coba beberapa saat lagi.',
    ],
    DataLoss: ['Data Loss', 'Terjadi kesalahan pada data! Silakan coba beberapa saat lagi!'],
    Unauthenticated: [
      'Unauthenticated',
      'Perintah tidak dapat dilakukan. Dibutuhkan data yang valid.',
    ],
  }),
)

/** The texts of the dialog that explains a failed request. */
export function errorInformation(error: RequestError, prefix = false): ErrorInformation {
  // A missing or empty list leaves this undefined, which leads to the fallback row and an empty
  // detail.
  const first = error.graphQLErrors?.[0]
  const code = first?.extensions?.code
  // An error with a code is described by `extensions.message` alone; its top-level message is not
  // consulted, even if the former is missing.
  const detail = String((code ? first?.extensions?.message : first?.message) ?? '')
  const [errorTitle, errorMessage] = table.get(String(code)) ?? fallback
  // The prefix depends on the detail, so an empty detail never becomes a lone "| ".
  return { errorTitle, errorMessage, errorGraphQL: prefix && detail ? `| ${detail}` : detail }
}

export function initModalError(): ErrorInformation {
  return { errorTitle: '', errorMessage: '', errorGraphQL: '' }
}
