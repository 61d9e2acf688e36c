import { familyLife } from './familyLife.mjs'
import { foodTravelCulture } from './foodTravelCulture.mjs'
import { news } from './news.mjs'
import { politicsBusiness } from './politicsBusiness.mjs'
import { readers } from './readers.mjs'
import { sportsTech } from './sportsTech.mjs'

/**
 * What the newsroom writes about. Each plot holds headlines with their leads, and paragraphs that
 * fit any of them; words in braces are filled in per story.
 */
export const plots = [
  ...news,
  ...politicsBusiness,
  ...sportsTech,
  ...foodTravelCulture,
  ...familyLife,
  ...readers,
]
