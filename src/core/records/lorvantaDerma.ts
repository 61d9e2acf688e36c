/*
 * Selects the id alone, for use in story add-ons.
 */
import { gql } from '@/core/data/gql'

export const lorvantaDermaFragment = gql`
  fragment LorvantaDerma on LorvantaDerma {
    id
  }
`
