// In UTF-16 code units, as on the server.
export const MIN_TITLE_LENGTH = 5
export const MAX_TITLE_LENGTH = 80
export const MIN_SUMMARY_LENGTH = 50
export const MAX_SUMMARY_LENGTH = 200
