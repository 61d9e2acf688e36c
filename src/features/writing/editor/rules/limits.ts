// Counted in UTF-16 code units, as the server counts.
export const MIN_TITLE_LENGTH = 5
export const MAX_TITLE_LENGTH = 80
export const MIN_SUMMARY_LENGTH = 50
export const MAX_SUMMARY_LENGTH = 200
