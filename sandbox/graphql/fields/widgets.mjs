/*
 * Answers queries about the widgets on the homepage and channels, and about cards, ads, provinces,
 * prayer times and campaigns. Most of it looks up records in `world`, while provinces are built
 * from the static content on each request.
 */
import { places, provinces } from '../../content/places.mjs'
import { prayerDays } from '../../content/prayerTimes.mjs'
import { requireReader } from '../guards.mjs'
import { page } from '../paging.mjs'

const placedOn = (world, channelID) =>
  world.widgets.filter(({ channelWidgetDetail }) => channelWidgetDetail.channelID === channelID)

/**
 * Returns the inner widgetDetail, not the channel widget around it. If a channel has several
 * polling widgets, the first one wins.
 */
const pollingOn = (world, channelID) =>
  placedOn(world, channelID)
    .map(({ channelWidgetDetail }) => channelWidgetDetail.widgetDetail)
    .find(({ __typename }) => __typename === 'PollingSectionWidget')

const slugOf = name => name.toLowerCase().replace(/[^a-z]+/g, '-')

/**
 * The capital is the city of the first entry in `places` for this province, or the province's own
 * name if there is none. The id and `name` are slugs, such as "jawa-barat" for "Jawa Barat", which
 * the story feeds by province accept as well.
 */
const province = name => {
  const capital = places.find(place => place.province === name)?.city ?? name
  return {
    __typename: 'Province',
    id: slugOf(name),
    name: slugOf(name),
    display_name: name,
    displayName: name,
    capital: { __typename: 'City', name: slugOf(capital), displayName: capital },
  }
}

export const Query = {
  FindAllChannelWidgetsOnHomepage: (_source, args, { world }) => page(placedOn(world, ''), args),
  FindAllChannelWidgetsByChannelID: (_source, args, { world }) =>
    page(placedOn(world, args.id), args),
  FindChannelWidgetByID: (_source, { id }, { world }) =>
    world.widgets.find(({ channelWidgetDetail }) => channelWidgetDetail.id === id),
  FindPollingSectionWidgetOnHomepage: (_source, _args, { world }) => pollingOn(world, ''),
  FindPollingSectionWidgetByChannelID: (_source, { id }, { world }) => pollingOn(world, id),
  // The divisor is one more than the number of cards, so some channels get none. With three cards,
  // channel 5 gets the card at index 1, while channel 7 points to index 3 and gets nothing.
  FindActiveCTACard: (_source, { channelID }, { world }) =>
    world.ctaCards[Number(channelID) % (world.ctaCards.length + 1)],
  FindCTACardByID: (_source, { id }, { world }) => world.ctaCards.find(entry => entry.id === id),
  FindAllAdUnitsByPlatform: (_source, _args, { world }) => world.adUnits,
  /** The last province has no stories. */
  FindAllProvinces: () => [...provinces, 'Gorontalo'].map(province),
  FindAllProvincesWithCapital: () => provinces.map(province),
  // Takes the first provinces in their given order, five by default. No stories are counted here.
  FindAllProvincesWithMostStories: (_source, { size }) =>
    provinces.slice(0, size ?? 5).map(province),
  FindPrayScheduleByLocation: (_source, { location }) => prayerDays(location),
  FindCampaignByID: (_source, { id }, { world }) => world.campaigns.find(entry => entry.id === id),
  FindAllCampaigns(_source, args, { world }) {
    const order = args.sortType === 'ENDS_AT_DESC' ? -1 : 1
    // The comparison with the current time is evaluated before the `===`. ACTIVE therefore keeps
    // campaigns that end in the future, and any other section keeps those that have ended. The
    // filter's new array makes it possible to sort in place.
    const campaigns = world.campaigns
      .filter(({ endAt }) => (args.section === 'ACTIVE') === Date.parse(endAt) > Date.now())
      .sort((a, b) => order * (Date.parse(a.endAt) - Date.parse(b.endAt)))
    return page(campaigns, args)
  },
  // Gives nothing if the campaign is unknown or the reader has no score in it.
  FindCurrentUserCampaignScore(_source, { campaignID }, context) {
    const author = requireReader(context)
    const campaign = context.world.campaigns.find(({ id }) => id === campaignID)
    return campaign?.scores.find(({ authorID }) => authorID === author.id)
  },
  FindLeaderboardByCampaignID: (_source, { campaignID }, { world }) =>
    world.campaigns.find(({ id }) => id === campaignID)?.scores ?? [],
}
