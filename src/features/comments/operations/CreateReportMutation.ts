import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { CreateReport, CreateReportVariables } from '@/core/data/types'
import { reportFragment } from './reportFragment'

const mutation = gql`
  mutation createReport($report: ReportInput!) {
    CreateReport(report: $report) { ...Report }
  }
  ${reportFragment}
`

export default class CreateReportMutation extends Mutation<CreateReport, CreateReportVariables> {
  static mutation = mutation
}
