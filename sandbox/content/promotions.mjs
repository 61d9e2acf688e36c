import { cdn, logo, picture } from './media.mjs'

const money = units => ({
  __typename: 'CTACardMoney',
  currencyCode: 'IDR',
  units: String(units),
  cents: 0,
})

export const createCTACards = () =>
  [
    [
      'cta-kelas-menulis',
      'DEFAULT',
      'Kelas Menulis Akhir Pekan',
      'Empat pertemuan, satu tulisan yang selesai.',
      150000,
      250000,
      '#0b3d4a',
    ],
    [
      'cta-paket-kopi',
      'HORIZONTAL',
      'Paket Kopi Tiga Pulau',
      'Dikirim dalam dua hari setelah disangrai.',
      98000,
      120000,
      '#5a3420',
    ],
    [
      'cta-tiket-festival',
      'VERTICAL',
      'Tiket Festival Film Pendek',
      'Dua malam, sembilan film, satu selimut.',
      75000,
      75000,
      '#3b1d5c',
    ],
  ].map(([id, type, title, description, price, normalPrice, backgroundColor]) => ({
    __typename: 'CTACard',
    id,
    type,
    title,
    subtitle: 'Pilihan redaksi',
    description,
    price: money(price),
    normalPrice: money(normalPrice),
    primaryTextColor: '#ffffff',
    secondaryTextColor: '#d6e6ea',
    backgroundColor,
    imageCover: picture(
      `${{ DEFAULT: 'rumah', HORIZONTAL: 'makanan', VERTICAL: 'panggung' }[type]}-${id}`,
      { title },
    ),
    brand: {
      __typename: 'CTACardBrand',
      name: 'Pena Kampus',
      logo: logo('logo-penakampus'),
      description: 'Mitra',
    },
    buttonAttributes: {
      __typename: 'CTACardButtonAttributes',
      title: 'Lihat Detail',
      color: '#ffffff',
      textColor: backgroundColor,
      url: `${cdn.replace('cdn.', 'www.')}/page/penawaran?id=${id}&sumber=aplikasi`,
    },
  }))

export const createPromotedLinks = () =>
  [
    ['Peta Sanggara', 'page/peta', 'NON_COMMERCIAL'],
    ['Jadwal Kereta', 'topic/transportasi-umum', 'NON_COMMERCIAL'],
    ['Liga Malam Ini', 'topic/liga-nusantara', 'NON_COMMERCIAL'],
    [
      'Kelas Menulis',
      `${cdn.replace('cdn.', 'www.')}/page/penawaran?id=cta-kelas-menulis`,
      'COMMERCIAL',
    ],
  ].map(([title, path, type], index) => ({
    __typename: 'PromotedLink',
    id: `tautan-${index + 1}`,
    title,
    path,
    type,
  }))

export const createAdUnits = clock =>
  ['homepage_banner', 'article_top', 'article_middle', 'article_bottom', 'channel_banner'].map(
    (name, index) => ({
      __typename: 'AdUnit',
      id: `iklan-${index + 1}`,
      externalID: `/1234567/lorvanta_app_${name}`,
      name,
      scheduleType: 'ACTIVE_IMMEDIATELY',
      startsAt: clock.ago({ days: 30 }),
      endsAt: clock.ahead({ days: 300 }),
      position: index + 1,
    }),
  )

/**
 * A live video, one that ended a second ago, and a section of polls, on the home and on each channel except "otomotif".
 * The home's live video is off until `control/widget` switches it on.
 */
export function createWidgets(clock, { videos, stories, channels }) {
  const widget = (id, type, title) => ({
    __typename: 'Widget',
    id,
    type,
    title,
    authorizedChannelIDs: channels.map(channel => channel.id),
    createdAt: clock.ago({ days: 8 }),
    updatedAt: clock.ago({ days: 1 }),
  })
  const video = (id, title, object) => ({
    __typename: 'VideoWidget',
    source: 'INTERNAL_VIDEO',
    videoURL: '',
    desktopBackgroundMedia: picture('kotamalam-siaran'),
    mobileBackgroundMedia: picture('kotamalam-siaran'),
    widget: widget(id, 'VIDEO', title),
    objectID: object.id,
    object,
  })
  const placed = (id, widgetDetail, more) => ({
    __typename: 'ChannelWidget',
    widgetType: widgetDetail.widget.type,
    channelWidgetDetail: { __typename: 'ChannelWidgetDetail', id, widgetDetail, ...more },
  })
  const withPoll = stories.filter(({ slug }) => slug.startsWith('suara-pembaca-'))
  const polls = {
    __typename: 'PollingSectionWidget',
    widget: widget('w-polling', 'POLLING_SECTION', 'Suara Pembaca'),
    stories: withPoll,
  }
  const always = { scheduleType: 'ACTIVE_IMMEDIATELY', startsAt: null, endsAt: null }
  const places = channels.filter(({ slug }) => slug !== 'otomotif').map(({ id }) => id)
  return ['', ...places].flatMap(channelID => [
    placed(
      `tempat-video-${channelID || 'beranda'}`,
      video('w-siaran', 'Siaran Langsung Kereta Pesisir', videos[1]),
      { channelID, ...always, ...(!channelID && { scheduleType: 'DEACTIVATE_IMMEDIATELY' }) },
    ),
    placed(
      `tempat-lama-${channelID || 'beranda'}`,
      video('w-lama', 'Siaran yang Sudah Selesai', videos[4]),
      {
        channelID,
        scheduleType: 'SCHEDULE',
        startsAt: clock.ago({ days: 1 }),
        endsAt: new Date(clock.now - 1000).toISOString(),
      },
    ),
    placed(`tempat-polling-${channelID || 'beranda'}`, polls, { channelID, ...always }),
  ])
}

export const createSocialMedia = () => ({
  __typename: 'SocialMediaWidget',
  platformType: 'INSTAGRAM',
  posts: ['IMAGE', 'VIDEO', 'CAROUSEL_ALBUM', 'IMAGE'].map((mediaType, index) => ({
    __typename: 'InstagramPost',
    id: `ig-${index + 1}`,
    mediaType,
    thumbnailImage: picture(`${['stadion', 'pantai', 'pasar', 'kota'][index]}-ig-${index + 1}`),
    likeCount: 820 - index * 133,
    commentCount: 41 - index * 7,
    publishedAt: new Date(Date.now() - index * 7_200_000).toISOString(),
    caption: [
      'Malam ini, satu kota bernyanyi.',
      'Ombak tidak pernah telat.',
      'Pasar sebelum matahari.',
      'Pulang.',
    ][index],
    permalink: `https://instagram.example/p/lorvanta${index + 1}`,
  })),
})
