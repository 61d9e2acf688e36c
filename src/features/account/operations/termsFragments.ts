import { gql } from '@/core/data/gql'
import { documentFragment } from '@/core/records/document'

export const termsAndConditionsFragment = gql`
  fragment TermsAndConditions on TermsAndConditions {
    id
    document { ...Document }
  }
  ${documentFragment}
`

const termsAndConditionsContractFragment = gql`
  fragment TermsAndConditionsContract on TermsAndConditionsContract {
    id
    document { ...Document }
  }
  ${documentFragment}
`

const termsAndConditionsWithContractFragment = gql`
  fragment TermsAndConditionsWithContract on TermsAndConditions {
    id createdAt
    termsAndConditionsContract { ...TermsAndConditionsContract }
  }
  ${termsAndConditionsContractFragment}
`

export const userTermsAndConditionsAgreement = gql`
  fragment UserTermsAndConditionsAgreement on UserTermsAndConditionsAgreement {
    id status
    termsAndConditions { ...TermsAndConditionsWithContract }
    agreedAt
  }
  ${termsAndConditionsWithContractFragment}
`
