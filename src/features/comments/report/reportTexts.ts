/*
 * Supplies the texts and type names of the report form. `reportKinds` maps a loaded object's
 * `__typename` to the names used elsewhere, and `getReportsType` lists the reasons in the order in
 * which the form shows them.
 */
import type { ReportObjectType, ReportType } from '@/core/data/schemaTypes'
import { t } from '@/shell/texts'
import type { ReportedObject } from './useReportedObject'

interface ReportKind {
  objectType: ReportObjectType
  /** The parameter `type` of the route `ReportSuccess`. */
  type: string
  title: string
}

/**
 * Shared by both kinds of story, and looked up once, when the module loads.
 */
const content = t('common:story', 'Konten')

/**
 * The `Record` type makes the compiler demand an entry for each type that is added to
 * `ReportedObject`.
 */
export const reportKinds: Record<ReportedObject['__typename'], ReportKind> = {
  Comment: { objectType: 'COMMENT', type: 'comment', title: t('common:comment', 'Komentar') },
  User: { objectType: 'USER', type: 'user', title: t('common:user', 'Pengguna') },
  Story: { objectType: 'STORY', type: 'story', title: content },
  VideoStory: { objectType: 'VIDEO_STORY', type: 'videoStory', title: content },
}

/**
 * Only the text for `VIOLENT` depends on the object, as a user isn't content. The form numbers its
 * `qaTag`s by position, so a new order changes them.
 */
export function getReportsType(objectType: ReportObjectType): [ReportType, string][] {
  return [
    ['SPAM', 'Spam, Komersial, atau Iklan'],
    ['PORN', 'Memiliki unsur pornografi'],
    ['HARMFUL', 'Membahayakan atau menjurus tindakan berbahaya'],
    [
      'VIOLENT',
      objectType === 'USER' ? 'Mengandung unsur kekerasan' : 'Mengandung konten kekerasan',
    ],
    ['DISCRIMINATION', 'Menyinggung SARA'],
    ['OTHERS', 'Lainnya'],
  ]
}

/** Explains what happens to a report. Shown before and after it is sent. */
export const getReportExplanation = (contentType: string) =>
  `Tim Lorvanta akan menggunakan laporan kamu untuk melakukan pengecekan terhadap ${contentType} ini.`
