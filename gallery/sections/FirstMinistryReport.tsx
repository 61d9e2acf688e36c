import { useState } from 'react'
import {
  getTheme,
  MinistryReportCard,
  MinistryReportContactUsCard,
  MinistryReportKeyFeatureCard,
  MinistryReportNumberedListCard,
  MinistryReportParagraph,
  MinistryReportScoreCard,
  MinistryReportScoreIcon,
  ministryReportTextConfig,
  Space,
  Text,
  View,
} from '@/uikit'
import { ThemeProvider } from '@/uikit/core/theme/ThemeProvider'
import { picture } from '../secondPictures'

const { header, content } = ministryReportTextConfig
const scores = {
  policyEffectivisness: 82.5,
  transparancy: 91,
  leadership: 74.99,
  budgetEffectivisness: 59.99,
  publicCommunication: 7.5,
  innovation: 100,
  publicSatisfaction: 0,
}

/** In the light theme, as the app always shows these pages. */
export default function FirstMinistryReport() {
  const [asked, setAsked] = useState('')
  return (
    <ThemeProvider theme={getTheme('default-light')}>
      <View backgroundColor="gray20" padding={12}>
        <Space direction="vertical" size={24}>
          <MinistryReportCard
            name="Kementerian Perlindungan Anak, Pemberdayaan Perempuan, dan Kesejahteraan Keluarga di Wilayah Perdesaan dan Kepulauan Terluar"
            logoURL={picture('lambang-anak')}
            to="/zudodozirozi/kementerian-perlindungan-anak"
            period={9}
            score={{ average: { current: 78.4, previous: 80 }, detailScore: scores }}
          />
          <MinistryReportCard
            name="Kementerian Riset"
            logoURL={picture('lambang-riset')}
            period={1}
            score={{ average: { current: 90.996, previous: 0 }, detailScore: scores }}
            footerComponent={<Text size="small">Cek selengkapnya di lorvanta</Text>}
          />
          <Space direction="horizontal" size={12} flexAlignItems="center">
            <MinistryReportScoreIcon size="default" averageScore={{ current: 95, previous: 97 }} />
            <MinistryReportScoreIcon size="default" averageScore={{ current: 70, previous: 60 }} />
            <MinistryReportScoreIcon size="small" averageScore={{ current: 40, previous: 40 }} />
          </Space>
          <MinistryReportScoreCard dimensionScore={scores} onClickScoreInfo={setAsked} />
          <Text>{asked}</Text>
        </Space>
      </View>
      <View backgroundColor="white" padding={12}>
        <Space direction="vertical" size={32}>
          <MinistryReportParagraph
            content={header.methodology.description}
            size="small"
            color="gray70"
            family="serif"
          />
          {Object.values(content.methodology.keyFeatures).map(({ description, ...feature }) => (
            <MinistryReportKeyFeatureCard key={feature.title} {...feature} content={description} />
          ))}
          {Object.values(content.methodology.dimension).map((aspect, index) => (
            <MinistryReportNumberedListCard key={aspect.title} index={index} {...aspect} />
          ))}
          {content.contactUs.map(contact => (
            <MinistryReportContactUsCard key={contact.title} {...contact} />
          ))}
        </Space>
      </View>
    </ThemeProvider>
  )
}
