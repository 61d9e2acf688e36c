import { documentOf } from '../../content/document.mjs'
import { newDraft } from '../../content/drafts.mjs'
import { newStory } from '../../content/stories.mjs'
import { agreedReaderIn, readerIn } from '../guards.mjs'
import { page } from '../paging.mjs'
import { notFound } from '../refusal.mjs'

const draftLimit = 50
const submissionLimit = 3

const ownDrafts = context =>
  context.world.drafts.filter(({ author }) => author === readerIn(context))

const ownSubmissions = (context, status) =>
  context.world.submissions.filter(
    entry => entry.createdBy === readerIn(context) && (!status || entry.status === status),
  )

function findDraft(context, id) {
  const draft = ownDrafts(context).find(entry => entry.id === id)
  if (!draft) throw notFound('draft')
  return draft
}

const isWaiting = (world, draft) =>
  world.submissions.some(
    ({ draftStoryID, status }) => draftStoryID === draft.id && status === 'PENDING_REVIEW',
  )

/** Writes what the editor sent; lists arrive as ids. */
function write(context, draft, input) {
  const { world } = context
  const pick = (list, ids) => ids.map(id => list.find(entry => entry.id === id)).filter(Boolean)
  const plain = ['title', 'source', 'leadText', 'internalTags']
  for (const name of plain) if (input[name] !== undefined) draft[name] = input[name]
  if (input.content !== undefined) {
    draft.document = documentOf(`draf-${draft.id}`, input.content, input.documentType ?? 'SLATEJS')
  }
  if (input.teaser)
    draft.teaserDocument = documentOf(
      `teaser-${draft.id}`,
      input.teaser.document,
      input.teaser.type,
    )
  if (input.topicIDs) draft.topics = pick(world.topics, input.topicIDs)
  if (input.editorIDs) draft.editors = pick(world.users, input.editorIDs)
  if (input.reporterIDs) draft.reporters = pick(world.users, input.reporterIDs)
  if (input.leadMediaIDs) {
    draft.leadMedia = input.leadMediaIDs
      .map(id => world.uploads.get(id) ?? draft.leadMedia.find(media => media.id === id))
      .filter(Boolean)
  }
  if (input.channelID) draft.channel = world.channels.find(({ id }) => id === input.channelID)
  if (input.publisherID)
    draft.publisher = world.publishers.find(({ id }) => id === input.publisherID) ?? null
  if (input.attributes) Object.assign(draft.attributes, input.attributes)
  draft.updatedAt = new Date().toISOString()
  return draft
}

export const Query = {
  FindDraftByID: (_source, { id }, context) => findDraft(context, id),
  FindDraftBySlug(_source, { slug }, context) {
    const draft = ownDrafts(context).find(entry => entry.slug === slug)
    if (!draft) throw notFound('draft')
    return draft
  },
  CheckStoryDraftByID: (_source, { id }, context) =>
    ownDrafts(context).some(draft => draft.id === id),
  FindAllCurrentUserDraftStoriesV2(_source, args, context) {
    const isScheduled = Boolean(args.isScheduled) || args.status === 'APPROVED'
    return page(
      ownDrafts(context).filter(
        draft => Boolean(draft.scheduledDraft) === isScheduled && !isWaiting(context.world, draft),
      ),
      args,
      { time: ({ updatedAt }) => updatedAt },
    )
  },
  FindAllCurrentUserStoryPublicationSubmissionsByStatus: (_source, args, context) =>
    page(ownSubmissions(context, args.status), args),
  FindLatestStoryPublicationSubmissionByDraftStoryID: (_source, { draftStoryID }, context) =>
    ownSubmissions(context).find(entry => entry.draftStoryID === draftStoryID),
  ObtainCurrentUserDraftLimitationInfo(_source, _args, context) {
    const count = ownDrafts(context).length
    return {
      __typename: 'DraftLimitationInfo',
      currentDraftCount: count,
      draftLimitSize: draftLimit,
      status: count >= draftLimit ? 'FULL' : count > draftLimit * 0.8 ? 'WARNING' : 'NORMAL',
    }
  },
  ObtainCurrentUserPublicationSubmissionLimitationInfo(_source, _args, context) {
    const count = ownSubmissions(context, 'PENDING_REVIEW').length
    return {
      __typename: 'SubmissionLimitationInfo',
      currentPendingReviewSubmissionCount: count,
      pendingReviewSubmissionLimit: submissionLimit,
      status: count >= submissionLimit ? 'FULL' : 'NORMAL',
    }
  },
}

export const Mutation = {
  CreateDraftStoryV2(_source, { draft: input }, context) {
    const draft = newDraft(context.world, agreedReaderIn(context), { title: input.title })
    context.world.drafts.unshift(write(context, draft, input))
    return draft
  },
  CreateDraftFromStoryID(_source, { storyID }, context) {
    const reader = agreedReaderIn(context)
    const story = context.world.stories.find(
      ({ id, author }) => id === storyID && author === reader,
    )
    if (!story) throw notFound('story')
    const { title, leadText, leadMedia, topics, channel, contentPublish } = story
    const more = { title, leadText, leadMedia, topics, channel, document: contentPublish }
    const draft = newDraft(context.world, reader, { ...more, isRevision: true })
    context.world.drafts.unshift(draft)
    return draft
  },
  UpdateDraftStory: (_source, { draft }, context) =>
    write(context, findDraft(context, draft.id), draft),
  DeleteDraftStoryByID(_source, { draftID }, context) {
    const draft = findDraft(context, draftID)
    context.world.drafts = context.world.drafts.filter(entry => entry !== draft)
    return draft
  },
  DeleteStoryByID(_source, { objectID }, context) {
    const reader = readerIn(context)
    const story = context.world.stories.find(
      ({ id, author }) => id === objectID && author === reader,
    )
    if (!story) throw notFound('story')
    story.deletedAt = new Date().toISOString()
    story.deletionInfo = {
      __typename: 'StoryDeletionInfo',
      deleterType: 'AUTHOR',
      deletedBy: { __typename: 'StoryDeleter', id: reader.id, name: reader.name },
    }
    return story
  },
  PublishDraftToStory(_source, { draft: input }, context) {
    const { world } = context
    const draft = write(context, findDraft(context, input.id), input)
    const story = newStory(world.clock, {
      id: draft.id,
      slug: draft.slug,
      title: draft.title,
      leadText: draft.leadText,
      leadMedia: draft.leadMedia,
      author: draft.author,
      publisher: draft.publisher,
      channel: draft.channel ?? world.channels.at(-1),
      topics: draft.topics,
      internalTags: draft.internalTags,
      readTimeInMinutes: 2,
      likeCount: 0,
      publishedAt: new Date().toISOString(),
      body: () => draft.document.document,
    })
    world.stories.unshift(story)
    world.drafts = world.drafts.filter(entry => entry !== draft)
    return story
  },
  CreateStoryPublicationSubmission(_source, { draftStoryID }, context) {
    const draft = findDraft(context, draftStoryID)
    const submission = {
      __typename: 'StoryPublicationSubmission',
      id: `kiriman-${context.world.serial++}`,
      status: 'PENDING_REVIEW',
      verdict: null,
      rejectReasons: [],
      draftStoryID,
      draft,
      story: null,
      remark: null,
      createdAt: new Date().toISOString(),
      createdBy: draft.author,
    }
    context.world.submissions.unshift(submission)
    return submission
  },
  WithdrawStoryPublicationSubmissionByID(_source, { id }, context) {
    const submission = ownSubmissions(context).find(entry => entry.id === id)
    if (!submission) throw notFound('submission')
    submission.status = 'WITHDRAWN'
    return submission
  },
}
