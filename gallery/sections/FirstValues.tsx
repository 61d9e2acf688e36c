/*
 * Calls the kit's plain functions with fixed input and prints what they return, beside some of its
 * constants. The results are gathered in `parts`, where each group becomes a sample and each key a
 * caption. Functions that come from the `useUikit` hook can't be called there, so the component
 * adds them as a last group before it prints everything.
 */
import { format } from 'date-fns'
import { settings } from '@/settings'
import {
  customLocale,
  DEFAULT_CITY,
  DEFAULT_PROVINCE,
  deltaDate,
  errorInformation,
  extractImagesFromExternal,
  formatDate,
  formatDateTime,
  formatDateTimeUTC,
  formatDayDateTimeAMPM,
  formatMoney,
  formatShortDate,
  formatTime,
  generateIframelyURL,
  getBadgeCount,
  getMinistryReportColorByScore,
  getMinistryReportScoreDescriptionByScore,
  getMinistryReportScoreIconName,
  hexToFilter,
  IG_SHARE_HEIGHT,
  IG_SHARE_WIDTH,
  injectAtPositionOfStoryInParagraph,
  isInternalLinkCommentPattern,
  jakartaDefaultValue,
  matchFacebookURL,
  matchInternalVideoLorvantaCover,
  matchYoutubeURL,
  PRAY_TIME,
  RAMADHAN_DATE_FORMAT,
  RAMADHAN_DAY_DATE_FORMAT,
  Text,
  thousandSeparator,
  useUikit,
  View,
} from '@/uikit'
import { Sample } from '../Sample'

/**
 * The `Z` makes this a moment in UTC, so a formatter that uses local time may print another hour,
 * or even another day, on another device.
 */
const day = '2026-02-14T15:04:05Z'
const video = 'https://youtu.be/lrvContoh01'
const own = `https://www.${settings.OWN_WEB_HOST}`
const paragraphs = { document: { nodes: [{ type: 'paragraph' }, { type: 'paragraph' }] } }

/**
 * Worked out once, when the module loads: 'an hour ago' (3,600,000 ms) counts from then, and a
 * function that throws would stop the module from loading. Keys must differ within a group, which
 * is why the second `formatDate` has a longer one. `map(getBadgeCount)` also passes the index and
 * the array, so an optional second parameter there would receive 0, 1 and 2.
 */
const parts = {
  'Dates and durations': {
    'formatDate, an hour ago': formatDate(Date.now() - 3_600_000),
    formatDate: formatDate(day),
    formatDateTime: formatDateTime(day),
    formatDateTimeUTC: formatDateTimeUTC(day),
    formatDayDateTimeAMPM: formatDayDateTimeAMPM(day),
    formatShortDate: formatShortDate(day),
    formatTime: formatTime(3725),
    deltaDate: deltaDate(day, '2026-02-01'),
    customLocale: format(day, RAMADHAN_DAY_DATE_FORMAT, { locale: customLocale }),
  },
  Numbers: {
    formatMoney: formatMoney(1_234_567.5, 2),
    getBadgeCount: [9999, 15_500, 3_000_000].map(getBadgeCount),
    thousandSeparator: thousandSeparator(1_234_567),
    hexToFilter: hexToFilter('#00757f'),
  },
  Addresses: {
    matchYoutubeURL: matchYoutubeURL(video),
    matchFacebookURL: matchFacebookURL('https://www.facebook.com/sari/posts/12'),
    matchInternalVideoLorvantaCover: matchInternalVideoLorvantaCover(`${own}/image/poster/1.jpg`),
    isInternalLinkCommentPattern: isInternalLinkCommentPattern(own),
    extractImagesFromExternal: extractImagesFromExternal(video),
    generateIframelyURL: generateIframelyURL('https://embed.test/iframely', 'kunci', video),
  },
  Notices: {
    errorInformation: errorInformation({
      graphQLErrors: [{ extensions: { code: 'NotFound', message: 'no such story' } }],
    }),
  },
  'Ministry report': {
    getMinistryReportScoreDescriptionByScore: getMinistryReportScoreDescriptionByScore(80),
    getMinistryReportColorByScore: getMinistryReportColorByScore(80),
    getMinistryReportScoreIconName: getMinistryReportScoreIconName({ current: 80, previous: 75 }),
  },
  'Prayer times': {
    jakartaDefaultValue,
    DEFAULT_CITY,
    DEFAULT_PROVINCE,
    PRAY_TIME,
    RAMADHAN_DATE_FORMAT,
    RAMADHAN_DAY_DATE_FORMAT,
    'IG_SHARE_WIDTH, IG_SHARE_HEIGHT': [IG_SHARE_WIDTH, IG_SHARE_HEIGHT],
  },
  Stories: {
    injectAtPositionOfStoryInParagraph: injectAtPositionOfStoryInParagraph(paragraphs, {
      at: 1,
      block: { type: 'advertisement' },
    }),
  },
}

/** The results of the kit's functions, and its constants. */
export default function FirstValues() {
  // A hook, so it has to run inside the component and not beside `parts`.
  const { toCDN, getUrl } = useUikit()
  const kit = {
    getUrl: getUrl('assets/icons-mobile/close.png'),
    toCDN: toCDN(`${settings.PUBLIC_CDN_HOST}/image/upload/v1/pasar-a.jpg`, 'good', 320, [16, 9]),
  }
  // Strings are printed as they are and other values as JSON, so `null` reads as "null" and an
  // array keeps its brackets. `JSON.stringify` gives `undefined` for `undefined`, which leaves the
  // line under the name blank.
  return Object.entries({ ...parts, useUikit: kit }).map(([title, values]) => (
    <Sample key={title} name={title}>
      {Object.entries(values).map(([name, value]) => (
        <View key={name}>
          <Text size="small" fontWeight="bold">
            {name}
          </Text>
          <Text size="small">{typeof value === 'string' ? value : JSON.stringify(value)}</Text>
        </View>
      ))}
    </Sample>
  ))
}
