import { cdn, sitePage } from '../content/media.mjs'
import { sendJson } from '../http.mjs'

export const electionRoutes = [
  [/\/v1\/election-result$/, serveCount],
  [/^\/devtools\/time-signal$/, serveTimeSignal],
]

const pairs = [
  ['Sinta Wardhani – Rama Adiputra', '#1d6fb8'],
  ['Budi Santika – Laila Nuraini', '#d62839'],
  ['Kartika Dewanti – Yonas Rumbiak', '#1f7a5a'],
]

function serveCount({ response }) {
  const count = (survey_institution, total_votes_cast, shares) => ({
    survey_institution,
    total_votes_cast,
    updated_at: new Date(Date.now() - 240_000).toISOString(),
    candidate_vote_acquisitions: pairs.map(([name, accent_color], index) => ({
      name,
      vote_count: shares[index],
      image_url: `${cdn}/image/upload/v1/potret-calon-${index + 1}.jpg`,
      accent_color,
    })),
  })
  sendJson(response, {
    real_count: count('Komisi Pemilihan', 61.4, [41.2, 35.7, 23.1]),
    quick_count: [
      count('Lembaga Hitung Cepat Nusantara', 98.1, [41.8, 35.1, 23.1]),
      count('Pusat Data Kampus', 96.5, [40.9, 36.4, 22.7]),
      count('Suara Warga', 94.2, [42.3, 34.2, 23.5]),
    ],
    sponsorship: {
      mobile_image_url: `${cdn}/image/upload/v1/gedung-hitung-cepat.jpg`,
      redirect_url: sitePage('hitungcepat'),
    },
  })
}

function serveTimeSignal({ response }, world) {
  const day = 86_400_000
  const at = shift => new Date(Date.now() + shift * day).toISOString()
  sendJson(response, {
    id: 'imsakiyah-1',
    brandName: 'Teh Sore',
    backgroundColor: '#0f3d3e',
    fontColor: '#ffffff',
    igStoriesBgImage: `${cdn}/image/upload/v1/kotamalam-imsakiyah.jpg`,
    banner: {
      imageWidget: `${cdn}/image/upload/v1/spanduk-teh-sore.jpg`,
      imageDesktop: `${cdn}/image/upload/v1/spanduk-teh-sore.jpg`,
      link: sitePage('sahur'),
    },
    notifications: [],
    startDate: at(-3),
    endDate: at(world.isRamadhanOver ? -1 : 27),
    lastUpdateTime: '3',
    videoURL: '',
    pdfBgImage: '',
    tableBackgroundColorPrimary: '#0f3d3e',
    tableBackgroundColorSecondary: '#2f6f6b',
    tableTextColorPrimary: '#ffffff',
    tableTextColorSecondary: '#ffffff',
  })
}
