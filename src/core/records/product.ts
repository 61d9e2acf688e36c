/*
 * Selects a product with the id and type of its object.
 */
import { gql } from '@/core/data/gql'

export const productFragment = gql`
  fragment Product on Product {
    id objectID objectType
  }
`
