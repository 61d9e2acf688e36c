import { settings } from '@/settings'

/** The path that opens a page of the company's own site in the app. */
export const companyPage = (page: string) => `/browser?url=${settings.COMPANY_SITE_URL}/${page}`
