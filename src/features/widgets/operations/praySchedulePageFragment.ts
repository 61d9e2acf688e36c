import { gql } from '@/core/data/gql'

const prayScheduleFragment = gql`
  fragment PraySchedule on PraySchedule {
    tanggal imsak subuh terbit dhuha dzuhur ashar maghrib isya
  }
`

const prayRegionFragment = gql`
  fragment PrayRegion on PrayRegion {
    message prov kabko lintang bujur hijriah tahun prayerScheduleDownloadURL
  }
`

export const praySchedulePageFragment = gql`
  fragment PraySchedulePage on PraySchedulePage {
    edges { ...PraySchedule }
    pageInfo { ...PrayRegion }
  }
  ${prayScheduleFragment}
  ${prayRegionFragment}
`
