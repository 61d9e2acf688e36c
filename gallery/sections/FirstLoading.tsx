/*
 * Shows LoadingDot by default, as an indicator and in cyan, and ProgressBar with no progress
 * given, at a fraction and at its full 100.
 */
import { LoadingDot, ProgressBar } from '@/uikit'
import { Sample } from '../Sample'

export default function FirstLoading() {
  return (
    <>
      <Sample name="LoadingDot">
        <LoadingDot />
        <LoadingDot type="INDICATOR" />
        <LoadingDot type="INDICATOR" color="cyan" />
      </Sample>
      <Sample name="ProgressBar: 0, 37.5 and 100 percent">
        <ProgressBar />
        <ProgressBar progress={37.5} />
        <ProgressBar progress={100} barColor="green" />
      </Sample>
    </>
  )
}
