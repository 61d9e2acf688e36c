import type { FindTopicBySlug } from '@/core/data/types'

export type TopicRecord = NonNullable<FindTopicBySlug['FindTopicBySlug']>
export type PremiumAttributes = NonNullable<TopicRecord['premiumAttributes']>
