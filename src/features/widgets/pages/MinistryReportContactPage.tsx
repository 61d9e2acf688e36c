import { PageTypes } from '@/tracking/constants'
import { MinistryReportContactUsCard, ministryReportTextConfig, View } from '@/uikit'
import { InformationPage, Section } from './ministry/pageParts'

export default function MinistryReportContactPage() {
  const { header, content } = ministryReportTextConfig
  return (
    <InformationPage page={PageTypes.MINISTRY_REPORT_CONTACT}>
      <Section label="Contact Us" texts={header.contactUs} isFirst />
      <View paddingX={20} style={{ gap: 24 }}>
        {content.contactUs.map(contact => (
          <MinistryReportContactUsCard key={contact.title} {...contact} />
        ))}
      </View>
    </InformationPage>
  )
}
