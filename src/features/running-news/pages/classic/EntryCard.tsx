import { type ComponentProps, Fragment } from 'react'
import { RunningNewsCard } from '@/uikit'
import { runningNewscontentDataFromQuickStoryOrStoryFragment } from '../../classic/compartment/runningNewscontentDataFromQuickStoryOrStoryFragment'
import { chooseCardMedia, type ThreadEntry } from './chooseCardMedia'
import { RunningNewsCardObjectRenderer } from './RunningNewsCardObjectRenderer'
import { RunningNewsCardShareModal } from './RunningNewsCardShareModal'
import { RunningNewsFooter } from './RunningNewsFooter'

type Context = Record<string, unknown>

interface Props {
  entry: ThreadEntry
  collectionSlug: string
  /** Without it the card can't be opened, as on the entry's own page. */
  onOpen?: () => void
  mediaContext?: Context
  shareContext: Context
  footer: Omit<ComponentProps<typeof RunningNewsFooter>, 'content' | 'toggleShareModal'>
  qaTag?: string
}

/** A story or quick story in a classic timeline, with its media and its buttons. */
export function EntryCard({ entry, onOpen, ...props }: Props) {
  const content = runningNewscontentDataFromQuickStoryOrStoryFragment(entry, {
    useCustomTitle: true,
    useCustomDescription: true,
    disableNavigation: !onOpen,
    formatDateOptions: {
      format: 'd MMM yyyy H:mm',
      options: { withTimeZoneSuffix: true, withAfterwardsCopyIfLessThanOneDay: true },
    },
  })
    .addConfig('TITLE LARGE SIZE')
    .addConfig('DISABLE WRAPPER NAVIGATION')
  const media = chooseCardMedia(entry)
  return (
    <RunningNewsCard content={content} qaTag={props.qaTag} handler={onOpen}>
      {/* The key remounts these in a recycled row. Otherwise the next entry would have an unblurred picture or an open
          share sheet. */}
      <Fragment key={entry.id}>
        {media && (
          <RunningNewsCardObjectRenderer
            story={entry}
            data={media}
            title={content.title}
            trackingContext={props.mediaContext}
            collectionSlug={props.collectionSlug}
          />
        )}
        <RunningNewsCardShareModal entry={entry} trackingContext={props.shareContext}>
          {showModal => (
            <RunningNewsFooter {...props.footer} content={entry} toggleShareModal={showModal} />
          )}
        </RunningNewsCardShareModal>
      </Fragment>
    </RunningNewsCard>
  )
}
