import { getWebsiteOnlyPath, resolveAddress, toAppPath } from '@/core/resolveAddress'
import { asId, asRecord, asRecords, asText } from '@/document/engine/readValue'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { BaseButton, Separator, Text, View } from '@/uikit2'
import { GetStoryIDFromSlug } from './GetStoryIDFromSlug'

/** A block with links to related stories, in the middle of a story's text. `data` is the stored block. */
export function AlsoReadView({ data }: { data: unknown }) {
  const { trackEvent } = useTracking({
    card: CardTypes.BODY_CONTENT,
    context: { card_name: CardNames.EMBED_BACA_JUGA },
  })
  const items = asRecords(asRecord(asRecord(data)?.iframely)?.items).flatMap(item => {
    const url = asText(item.url)
    const title = asText(asRecord(item.meta)?.title)
    return url && title ? [{ key: asId(item.id), url, title }] : []
  })
  return (
    <View
      qaTag="baca-juga-section"
      backgroundColorScheme="secondary"
      borderRadius={6}
      paddingTop={12}
      paddingBottom={4}
    >
      <View paddingX={20} paddingBottom={12}>
        <Text size="micro" fontWeight="bold" colorScheme="secondary" textTransform="uppercase">
          Baca Juga
        </Text>
      </View>
      <Separator size="hairline" />
      <View paddingX={20}>
        {items.map(({ key, url, title }, index) => (
          <GetStoryIDFromSlug key={key ?? url} url={url}>
            {storyID => (
              <>
                {index > 0 && <Separator size="hairline" />}
                <BaseButton
                  to={getTarget(url)}
                  onClick={() =>
                    trackEvent({
                      name: EventTypes.CLICK_URL,
                      context: {
                        object_position: index + 1,
                        url_link: withoutQuery(url),
                        url_name: title,
                        story_id: storyID,
                      },
                    })
                  }
                >
                  <View marginY={12}>
                    <Text size="small" fontWeight="medium">
                      {title}
                    </Text>
                  </View>
                </BaseButton>
              </>
            )}
          </GetStoryIDFromSlug>
        ))}
      </View>
    </View>
  )
}

const withoutQuery = (url: string) => url.split('?')[0]

/** Removes the query from a link to a screen of the app. Other sites often need the query to find the page. */
function getTarget(url: string) {
  const { path } = resolveAddress(url)
  return path && !getWebsiteOnlyPath(path) ? withoutQuery(path) : toAppPath(url)
}
