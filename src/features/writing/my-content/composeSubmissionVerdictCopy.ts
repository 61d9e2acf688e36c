import type { StoryPublicationSubmission } from '@/core/data/types'
import type { Translate } from '@/shell/texts'

/** The text for each verdict of a moderator. The verdict "REJECTED" has none. */
export const composeSubmissionVerdictCopy = (t: Translate) =>
  new Map<StoryPublicationSubmission['verdict'], string>([
    ['APPROVED', '-'],
    ['REJECTED_SPAM', t('ugc:submission-is-spam', 'Spam, Komersial, atau Iklan')],
    ['REJECTED_PORN', t('ugc:submission-contain-porn', 'Memiliki unsur pornografi')],
    [
      'REJECTED_HARMFUL',
      t('ugc:submission-is-harmful-content', 'Membahayakan atau menjurus tindakan berbahaya'),
    ],
    ['REJECTED_VIOLENT', t('ugc:submission-contain-violence', 'Mengandung konten kekerasan')],
    ['REJECTED_DISCRIMINATION', t('ugc:submission-contain-racist', 'Menyinggung SARA')],
    [
      'REJECTED_NOT_FOLLOWING_COMMUNITY_GUIDELINE',
      t(
        'ugc:submission-not-following-community-guideline',
        'Tidak sesuai dengan panduan komunitas lorvanta',
      ),
    ],
    [
      'REJECTED_NOT_FOLLOWING_ENHANCED_SPELLING_GUIDANCE',
      t(
        'ugc:submission-not-following-enhanced-spelling-guidance',
        'Penulisan judul atau isi tulisan tidak sesuai EYD/EBI',
      ),
    ],
    [
      'REJECTED_SIMILAR_STORY_ALREADY_PUBLISHED',
      t(
        'ugc:submission-similiar-story-already-published',
        'Isi tulisan mirip atau telah tayang di tempat lain',
      ),
    ],
    [
      'REJECTED_COPYRIGHT_VIOLATION',
      t('ugc:submission-copyright-violation', 'Melanggar hak cipta foto/video'),
    ],
    ['REJECTED_OTHER', t('ugc:submission-rejected-other', 'Lainnya')],
  ])
