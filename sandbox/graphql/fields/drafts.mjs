/*
 * Keeps the signed-in author's drafts and their way to publication: create, edit, submit for
 * review, withdraw, publish, delete. Nearly all of it goes through `ownDrafts` and
 * `ownSubmissions`, which narrow the shared `world` lists to the current reader. Edits pass
 * `findEditableDraft` and then `write`, which changes the draft object in place. A draft has no
 * review state of its own: it is derived from the submission that points to the draft, so the two
 * lists must be changed together.
 */
import { rewriteJson } from '../../../src/testing/rewriteJson.js'
import { documentOf } from '../../content/document.mjs'
import { newDraft, newSubmission, publishDraft, revisionOf } from '../../content/drafts.mjs'
import { ApiError, notFound } from '../apiError.mjs'
import { requireAgreedReader, requireReader } from '../guards.mjs'
import { page } from '../paging.mjs'

/**
 * Ownership is object identity with the reader. The result is a new array, so callers may sort it
 * without reordering `world.drafts`.
 */
const ownDrafts = context =>
  context.world.drafts.filter(({ author }) => author === requireReader(context))

const ownSubmissions = (context, status) =>
  context.world.submissions.filter(
    entry => entry.createdBy === requireReader(context) && (!status || entry.status === status),
  )

/**
 * Another author's draft gives the same error as an id that doesn't exist.
 */
function findDraft(context, id) {
  const draft = ownDrafts(context).find(entry => entry.id === id)
  if (!draft) throw notFound('draft')
  return draft
}

/**
 * The first match is enough, because `CreateStoryPublicationSubmission` drops a draft's earlier
 * submission when it adds a new one at the front.
 */
const latestSubmission = (world, draft) => world.submissions.find(entry => entry.draft === draft)

/** A draft that waits for review or was rejected is listed with the submissions instead. */
const isInProgress = (world, draft) =>
  !['PENDING_REVIEW', 'REJECTED'].includes(latestSubmission(world, draft)?.status)

const apiError = (code, message) => new ApiError(`${code}: ${message}`, { code, message })

/**
 * Rejected and withdrawn drafts pass, so they can be changed and submitted again.
 */
function findEditableDraft(context, id) {
  const draft = findDraft(context, id)
  if (draft.scheduledDraft || latestSubmission(context.world, draft)?.status === 'PENDING_REVIEW') {
    throw apiError('FailedPrecondition', 'draft is under review or scheduled')
  }
  return draft
}

/** Saves the editor's input into the draft. Related records are sent as ids. */
function write(context, draft, input) {
  const { world } = context
  // Keeps the order of the ids that were sent and drops unknown ones without an error.
  const pick = (list, ids) => ids.map(id => list.find(entry => entry.id === id)).filter(Boolean)
  const plain = ['title', 'source', 'leadText', 'internalTags']
  // The test is for undefined, so that an empty text can clear a field. The id lists further down
  // are tested for truth, which an empty array passes, so `[]` clears them too.
  for (const name of plain) if (input[name] !== undefined) draft[name] = input[name]
  if (input.content !== undefined) {
    draft.document = documentOf(
      `draf-${draft.id}`,
      rewriteJson(input.content),
      input.documentType ?? 'SLATEJS',
    )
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
    // Must come after `content` is written: `picturesIn` reads the draft's document, and a picture
    // that was added in this same save can then be chosen as lead media. The draft's current lead
    // media is included so that sending its ids again keeps it.
    const known = [...world.uploads.values(), ...draft.leadMedia, ...picturesIn(draft)]
    draft.leadMedia = pick(known, input.leadMediaIDs)
  }
  if (input.addOns) {
    // Add-ons arrive as object ids, so the full records are looked up among those already attached
    // somewhere. The draft comes first, so its own record wins over one from another entry.
    const known = [draft, ...world.drafts, ...world.stories].flatMap(entry => entry.storyAddOns)
    draft.storyAddOns = input.addOns.flatMap(
      ({ objectID }) => known.find(({ object }) => object.id === objectID) ?? [],
    )
  }
  if (input.channelID) draft.channel = world.channels.find(({ id }) => id === input.channelID)
  if (input.publisherID)
    draft.publisher = world.publishers.find(({ id }) => id === input.publisherID) ?? null
  if (input.attributes) writeAttributes(world, draft, input.attributes)
  draft.updatedAt = new Date().toISOString()
  return draft
}

/**
 * `sponsorID` is taken out so that it isn't stored among the plain attributes. Undefined leaves
 * the sponsor alone, and an unchanged id returns early, which keeps a sponsor that no story
 * carries.
 */
function writeAttributes(world, { attributes }, { sponsorID, ...plain }) {
  Object.assign(attributes, plain)
  if (sponsorID === undefined || sponsorID === attributes.sponsor?.id) return
  // Sponsors have no list of their own here, so one is borrowed from a story that has it. An id
  // that matches none clears the sponsor.
  attributes.sponsor =
    world.stories.find(({ sponsor }) => sponsor?.id === sponsorID)?.sponsor ?? null
}

/**
 * The stored document is a JSON string. For each top-level node only the first child is checked
 * for an image, and nodes without one add nothing.
 */
const picturesIn = ({ document }) =>
  JSON.parse(document.document).document.nodes.flatMap(({ nodes }) => nodes?.[0]?.data?.image ?? [])

export const Query = {
  FindDraftByID: (_source, { id }, context) => ownDrafts(context).find(entry => entry.id === id),
  FindDraftBySlug: (_source, { slug }, context) =>
    ownDrafts(context).find(entry => entry.slug === slug),
  // Gives undefined for an unknown id. A revision counts as PUBLISHED because it was made from an
  // existing story.
  CheckStoryDraftByID(_source, { id }, context) {
    const draft = ownDrafts(context).find(entry => entry.id === id)
    return draft && (draft.isRevision ? 'PUBLISHED' : 'DRAFT')
  },
  FindAllCurrentUserDraftStoriesV2(_source, args, context) {
    // The scheduled list can be asked for in two ways, by the flag or by the APPROVED status.
    const isScheduled = Boolean(args.isScheduled) || args.status === 'APPROVED'
    return page(
      ownDrafts(context)
        .filter(
          draft =>
            Boolean(draft.scheduledDraft) === isScheduled && isInProgress(context.world, draft),
        )
        .sort((a, b) => b.updatedAt.localeCompare(a.updatedAt)),
      args,
      { time: ({ updatedAt }) => updatedAt },
    )
  },
  FindAllCurrentUserStoryPublicationSubmissionsByStatus: (_source, args, context) =>
    page(ownSubmissions(context, args.status), args),
  FindLatestStoryPublicationSubmissionByDraftStoryID: (_source, { draftStoryID }, context) =>
    ownSubmissions(context).find(entry => entry.draftStoryID === draftStoryID),
  // With a limit of 10, 8 drafts are still NORMAL, 9 are WARNING and 10 are FULL.
  ObtainCurrentUserDraftLimitationInfo(_source, _args, context) {
    const count = ownDrafts(context).length
    const draftLimit = context.world.limits.drafts
    return {
      __typename: 'DraftLimitationInfo',
      currentDraftCount: count,
      draftLimitSize: draftLimit,
      status: count >= draftLimit ? 'FULL' : count > draftLimit * 0.8 ? 'WARNING' : 'NORMAL',
    }
  },
  ObtainCurrentUserPublicationSubmissionLimitationInfo(_source, _args, context) {
    const count = ownSubmissions(context, 'PENDING_REVIEW').length
    const submissionLimit = context.world.limits.submissions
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
    const draft = newDraft(context.world, requireAgreedReader(context), { title: input.title })
    // `write` runs before `unshift`, so input that makes it throw leaves no half-filled draft in
    // the list.
    context.world.drafts.unshift(write(context, draft, input))
    return draft
  },
  CreateDraftFromStoryID(_source, { storyID }, context) {
    const reader = requireAgreedReader(context)
    const story = context.world.stories.find(
      ({ id, author }) => id === storyID && author === reader,
    )
    if (!story) throw notFound('story')
    // Returns the open revision instead of a second one, so that unfinished edits aren't lost. The
    // lookup relies on a revision having the id of its story.
    const earlier = ownDrafts(context).find(({ id }) => id === storyID)
    if (earlier) return earlier
    const draft = revisionOf(context.world, story)
    context.world.drafts.unshift(draft)
    return draft
  },
  UpdateDraftStory: (_source, { draft }, context) =>
    write(context, findEditableDraft(context, draft.id), draft),
  DeleteDraftStoryByID(_source, { draftID }, context) {
    // Uses `findDraft` rather than `findEditableDraft`, so a scheduled draft or one under review
    // can be deleted too. Its submission goes with it and stops counting towards the limit.
    const draft = findDraft(context, draftID)
    context.world.drafts = context.world.drafts.filter(entry => entry !== draft)
    context.world.submissions = context.world.submissions.filter(entry => entry.draft !== draft)
    return draft
  },
  DeleteStoryByID(_source, { objectID }, context) {
    const reader = requireReader(context)
    const story = context.world.stories.find(
      ({ id, author }) => id === objectID && author === reader,
    )
    if (!story) throw notFound('story')
    // The story stays in `world.stories`. Feeds leave it out because `contents` skips entries with
    // `deletedAt`.
    story.deletedAt = new Date().toISOString()
    story.deletionInfo = {
      __typename: 'StoryDeletionInfo',
      deleterType: 'AUTHOR',
      deletedBy: { __typename: 'StoryDeleter', id: reader.id, name: reader.name },
    }
    return story
  },
  PublishDraftToStory(_source, { draft: input }, context) {
    // Readers with the basic role have to submit for review instead. For others the input is saved
    // first, so that what is published includes the last edits.
    if (requireReader(context).role.slug === 'basic') {
      throw apiError('PermissionDenied', 'story must be reviewed before it is published')
    }
    return publishDraft(context.world, write(context, findEditableDraft(context, input.id), input))
  },
  CreateStoryPublicationSubmission(_source, { draftStoryID }, context) {
    const { world } = context
    const draft = findEditableDraft(context, draftStoryID)
    // The draft itself can't be among those counted, because `findEditableDraft` has already
    // refused one that is pending.
    if (ownSubmissions(context, 'PENDING_REVIEW').length >= world.limits.submissions) {
      throw apiError('ResourceExhausted', 'too many submissions are waiting for review')
    }
    const submission = newSubmission(`kiriman-${world.serial++}`, draft)
    // Replaces the draft's earlier submission, which was rejected or withdrawn.
    world.submissions = [submission, ...world.submissions.filter(entry => entry.draft !== draft)]
    return submission
  },
  WithdrawStoryPublicationSubmissionByID(_source, { id }, context) {
    const submission = ownSubmissions(context).find(entry => entry.id === id)
    // Optional chaining lets one test cover both a missing submission and one that is no longer
    // pending.
    if (submission?.status !== 'PENDING_REVIEW') throw notFound('submission')
    // This alone makes the draft editable again and returns it to the list of drafts in progress,
    // as both are decided from the submission's status.
    submission.status = 'WITHDRAWN'
    return submission
  },
}
