/** A shared link carries only the last piece of a slug. */
export const findBySlug = (records, slug) =>
  records.find(record => record.slug === slug) ??
  records.find(record => record.slug.split('-').pop() === slug)
