import { cdn } from '../content/media.mjs'
import { sendJson } from '../http.mjs'
import { seeded } from '../pictures/random.mjs'

export const ministryRoutes = [
  [/^\/ministry-report\/ministries\/report$/, listReports],
  [/^\/ministry-report\/ministries\/[^/]+\/report$/, serveReport],
  [/^\/ministry-report\/ministries\/[^/]+\/report\/period\/\d+$/, serveMonth],
]

const fields = [
  'Pendidikan Dasar',
  'Transportasi',
  'Kelautan',
  'Pertanian',
  'Kesehatan',
  'Energi Bersih',
  'Kebudayaan',
  'Pemuda dan Olahraga',
  'Perdagangan',
  'Permukiman',
  'Riset',
  'Pariwisata',
  'Perlindungan Anak',
  'Lingkungan Hidup',
]
const months = 9
const monthLength = 30 * 86_400_000

const ministries = fields.map(field => {
  const slug = `kementerian-${field.toLowerCase().replace(/\W+/g, '-')}`
  const random = seeded(slug)
  const officer = name => ({
    name,
    photo_url: `${cdn}/image/upload/v1/potret-${name.replace(/\W/g, '')}.jpg`,
  })
  const average = random.between(48, 89)
  return {
    slug,
    average,
    ministry: {
      name: `Kementerian ${field}`,
      slug,
      logo_url: `${cdn}/image/upload/v1/lambang-${slug}.jpg`,
      description: `Mengurus ${field.toLowerCase()} dari pusat sampai desa.`,
      remarks: random.chance(0.3) ? 'Nilai bulan pertama belum mencakup survei warga.' : '',
      minister: officer(
        random.pick(['Harlan Sudibyo', 'Mirna Tanjung', 'Oktavianus Rea', 'Siti Rahayuni']),
      ),
      vice_ministers: [officer(random.pick(['Bayu Lesmana', 'Nur Aisyah Putri', 'Petrus Wona']))],
    },
  }
})

const scoresOf = (slug, period, average) => {
  const random = seeded(`${slug} ${period}`)
  return [1, 2, 3, 4, 5, 6, 7].map(id => ({
    id,
    score: Math.round((average + random.between(-12, 11)) * 100) / 100,
  }))
}
const overall = scores =>
  Math.round((scores.reduce((sum, { score }) => sum + score, 0) / scores.length) * 100) / 100

const summary = ({ slug, average, ministry }) => {
  const scores = scoresOf(slug, 'semua', average)
  return {
    ministry,
    max_period: months,
    average_score: overall(scores),
    average_score_until_previous_period: overall(scores) - seeded(`${slug} naik`).between(-2, 3),
    detail_score: scores,
  }
}

const dayOf = time => new Date(time).toISOString().slice(0, 10).replaceAll('-', '/')

function listReports({ response, query }) {
  const size = Number(query.size ?? 10)
  const page = Number(query.page ?? 1)
  const reports = ministries.map(summary)
  const order = { SCORE_DESC: -1, SCORE_ASC: 1 }[query.sort_type]
  if (order) reports.sort((a, b) => order * (a.average_score - b.average_score))
  sendJson(response, {
    edges: reports.slice((page - 1) * size, page * size),
    cursor_info: { has_more: page * size < reports.length, next_page: page + 1 },
  })
}

const findMinistry = path => ministries.find(({ slug }) => path.includes(`/${slug}/`))

function serveReport({ response, path, query }) {
  const found = findMinistry(path)
  if (!found) return sendJson(response, { message: 'Kementerian tidak ditemukan' }, 404)
  const size = Number(query.previous_overall_score_size ?? 6)
  sendJson(response, {
    ...summary(found),
    start_date: dayOf(Date.now() - months * monthLength),
    end_date: dayOf(Date.now()),
    previous_overall_scores: Array.from({ length: Math.min(size, months) }, (_, index) => {
      const period = months - Math.min(size, months) + index + 1
      return { period, overall_score: overall(scoresOf(found.slug, period, found.average)) }
    }),
  })
}

function serveMonth({ response, path }) {
  const found = findMinistry(path)
  const period = Number(path.split('/').at(-1))
  if (!found || period < 1 || period > months) {
    return sendJson(response, { message: 'Laporan tidak ditemukan' }, 404)
  }
  const scores = scoresOf(found.slug, period, found.average)
  sendJson(response, {
    dimension_scores: scores,
    start_date: dayOf(Date.now() - (months - period + 1) * monthLength),
    end_date: dayOf(Date.now() - (months - period) * monthLength),
    overall_score: overall(scores),
    overall_score_on_previous_period:
      period > 1 ? overall(scoresOf(found.slug, period - 1, found.average)) : 0,
  })
}
