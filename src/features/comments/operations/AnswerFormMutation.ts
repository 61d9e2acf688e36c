import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { AnswerForm, AnswerFormVariables } from '@/core/data/types'

const mutation = gql`
  mutation answerForm($answers: AnswerFormInput!) {
    AnswerForm(answers: $answers)
  }
`

export default class AnswerFormMutation extends Mutation<AnswerForm, AnswerFormVariables> {
  static mutation = mutation
}
