import { PageTypes } from '@/tracking/constants'
import { MinistryReportKeyFeatureCard, ministryReportTextConfig, View } from '@/uikit'
import { ImageConfig } from '../ministry-report/MinistryReportConfig'
import {
  InformationPage,
  NumberedList,
  Paragraph,
  Picture,
  Section,
  TopShadow,
} from './ministry/pageParts'

export default function MinistryReportMethodologyPage() {
  const { header, content } = ministryReportTextConfig
  const { keyFeatures, irm, dimension } = content.methodology
  return (
    <InformationPage page={PageTypes.MINISTRY_REPORT_METHODOLOGY}>
      <Section label="Methodology" texts={header.methodology} isFirst />
      <View>
        <Picture source={ImageConfig.background.common} aspectRatio={1.5} />
        <TopShadow />
      </View>
      {Object.values(keyFeatures).map(({ title, description, icon }) => (
        <View key={title} paddingX={20}>
          <MinistryReportKeyFeatureCard title={title} content={description} icon={icon} />
        </View>
      ))}
      <Section label="What is IRM?" texts={irm} />
      <NumberedList items={Object.values(dimension)} gap={16} />
      <View paddingX={20}>
        <Paragraph content={irm.footer} />
      </View>
    </InformationPage>
  )
}
