import { familyLife } from './familyLife.mjs'
import { foodTravelCulture } from './foodTravelCulture.mjs'
import { news } from './news.mjs'
import { politicsBusiness } from './politicsBusiness.mjs'
import { readers } from './readers.mjs'
import { sportsTech } from './sportsTech.mjs'

/**
 * The templates that stories are made from. Each plot has headlines with their lead texts, and paragraphs that fit
 * any of them. Words in braces are placeholders that `fill` replaces.
 */
export const plots = [
  ...news,
  ...politicsBusiness,
  ...sportsTech,
  ...foodTravelCulture,
  ...familyLife,
  ...readers,
]
