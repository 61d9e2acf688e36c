import { logo } from './media.mjs'

const rows = [
  ['news', 'News', '#d62839', 'LATEST'],
  ['politik', 'Politik', '#7b2d26', 'LATEST'],
  ['bisnis', 'Bisnis', '#1b7f5c', 'LATEST'],
  ['bolanesia', 'Bola & Sports', '#1d6fb8', 'RECOMMENDATION'],
  ['tekno-sains', 'Tekno & Sains', '#4c3fb3', 'LATEST'],
  ['food-travel', 'Food & Travel', '#d9731a', 'RECOMMENDATION'],
  ['hiburan', 'Hiburan', '#b3267a', 'RECOMMENDATION'],
  ['keluarga', 'Keluarga', '#2a9d8f', 'RECOMMENDATION'],
  ['otomotif', 'Otomotif', '#3d4a5c', 'LATEST'],
  ['opini-cerita', 'Opini & Cerita', '#8a6d1d', 'RECOMMENDATION'],
]

export const createChannels = () =>
  rows.map(([slug, name, primaryColor, feedSortBy], index) => ({
    __typename: 'Channel',
    id: String(11 + index),
    slug,
    name,
    config: {
      __typename: 'ChannelConfig',
      feedSortBy,
      primaryColor,
      logoMedia: logo(`logo-kanal-${slug}`, { title: name }),
      darkLogoMedia: logo(`logo-kanal-${slug}-gelap`, { title: name }),
    },
  }))
