import { PageTypes } from '@/tracking/constants'
import { ministryReportTextConfig, useUikit } from '@/uikit'
import { ImageConfig } from '../ministry-report/MinistryReportConfig'
import { InformationPage, NumberedList, Picture, RedToBlack, Section } from './ministry/pageParts'

export default function MinistryReportAboutPage() {
  const { getUrl } = useUikit()
  const { header, content } = ministryReportTextConfig
  const { background, why, who } = content.about
  return (
    <InformationPage page={PageTypes.MINISTRY_REPORT_ABOUT}>
      <RedToBlack style={{ gap: 40 }}>
        <Section label="About Zudod Ozirozi" texts={header.about} color="white" isFirst />
        <Picture source={ImageConfig.background.about} aspectRatio={1} />
      </RedToBlack>
      <Section label="Background" texts={background} />
      <Section label="Why Zudod Ozirozi" texts={why} />
      <NumberedList items={why.data} gap={32} />
      <Section label="Who's Involved" texts={who} />
      <Picture source={getUrl('assets/logos/account-not-active.png')} aspectRatio={1} />
    </InformationPage>
  )
}
