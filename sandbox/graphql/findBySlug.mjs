/** Shared links contain only the last part of a slug. */
export const findBySlug = (records, slug) =>
  records.find(record => record.slug === slug) ??
  records.find(record => record.slug.split('-').pop() === slug)
