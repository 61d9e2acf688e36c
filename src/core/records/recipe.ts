import { gql } from '@/core/data/gql'
import { mediaFragment } from './media'
import { simpleUserFragment } from './user'

export const recipeFragment = gql`
  fragment Recipe on Recipe {
    id name description mediaID
    media { ...Media }
    portionSize ingredients
    instructions { step instruction }
    cookingTime calories createdAt
    createdBy { ...SimpleUser }
    updatedAt
    updatedBy { ...SimpleUser }
  }
  ${mediaFragment}
  ${simpleUserFragment}
`
