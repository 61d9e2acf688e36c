import { use } from 'react'
import { deltaDate } from '@/uikit'
import { AdsContext, type AdUnitSchedule } from './AdsProvider'
import { type AdName, getAdConfig, PREFIX_AD_UNIT_ID } from './getAdConfig'

interface AdRequest {
  adName: AdName
  /** The slot's number among several of the same name, from 1. */
  targetionAdsPosition?: number
}

/** Returns each slot with its `adConfig`. `isEligible` says whether the server's schedule allows an ad there now. */
export function useCheckAdsEligibility(requests: AdRequest[]) {
  const { adsConfiguration, isScheduled } = use(AdsContext)
  return requests.map(({ adName, targetionAdsPosition }) => {
    const adConfig = getAdConfig(adName)
    const entry = adsConfiguration.find(
      ({ adUnitID, position }) =>
        `${PREFIX_AD_UNIT_ID}/${adUnitID}` === adConfig?.adUnitID &&
        String(position) === String(targetionAdsPosition || 1),
    )
    const isEligible = adConfig !== null && (!isScheduled || !entry || isActive(entry))
    return { adName, targetionAdsPosition, adConfig, isEligible }
  })
}

function isActive({ scheduleType, startAt, endAt }: AdUnitSchedule) {
  if (scheduleType === 'DEACTIVATE_IMMEDIATELY') return false
  if (scheduleType !== 'SCHEDULE' || !startAt || !endAt) return true
  const now = Date.now()
  return (
    deltaDate(now, startAt, { unit: 'seconds' }) >= 0 &&
    deltaDate(now, endAt, { unit: 'seconds' }) <= 0
  )
}
