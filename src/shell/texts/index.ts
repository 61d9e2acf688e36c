export { Trans } from './Trans'
export { type TextOptions, type Translate, t } from './translate'
export { Translation, useTranslation } from './useTranslation'
