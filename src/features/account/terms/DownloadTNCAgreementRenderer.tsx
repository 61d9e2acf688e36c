import { useState } from 'react'
import type { CurrentUser, UserTermsAndConditionsAgreement } from '@/core/data/types'
import { DocumentRenderer } from './DocumentRenderer'
import { fillContract } from './fillContract'

interface Props {
  loading: boolean
  userAgreement?: UserTermsAndConditionsAgreement | null
  user?: CurrentUser | null
  onRetry: () => void
}

export function DownloadTNCAgreementRenderer({ userAgreement, user, ...state }: Props) {
  const [openedAt] = useState(Date.now)
  const contract = userAgreement?.termsAndConditions?.termsAndConditionsContract?.document?.document
  const document =
    contract && user && fillContract(contract, user.name ?? '', userAgreement.agreedAt || openedAt)
  return <DocumentRenderer document={document} {...state} />
}
