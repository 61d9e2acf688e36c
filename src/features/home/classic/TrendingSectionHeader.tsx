import { t } from '@/shell/texts'
import { SectionHeading } from './SectionHeading'

/** The heading above the trending stories. */
export const TrendingSectionHeader = () => (
  <SectionHeading to="/trending" title={t('story:trending', 'Trending')} />
)
