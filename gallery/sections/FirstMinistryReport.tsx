/*
 * Shows the cards of the ministry report on the grounds they are used on. Scores and periods are
 * written here, while the longer texts come from ministryReportTextConfig, so those samples follow
 * the kit's own wording. One scores object feeds both the report cards and the score card. Every
 * sample goes through Part, which sets the theme, ground and spacing, and the only state is the
 * last value reported by the score card.
 */
import { type ReactNode, useState } from 'react'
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
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * The names header and content are sections of the text config; content is unrelated to the
 * content prop that some of the cards take.
 */
const { header, content } = ministryReportTextConfig
/**
 * The keys are spelled as the cards' props expect them, so correcting the spelling here alone
 * would break the match. The values cover both ends of the scale, 0 and 100, a single-digit score,
 * and 74.99 and 59.99, which reach 75 and 60 if rounded to whole numbers.
 */
const scores = {
  policyEffectivisness: 82.5,
  transparancy: 91,
  leadership: 74.99,
  budgetEffectivisness: 59.99,
  publicCommunication: 7.5,
  innovation: 100,
  publicSatisfaction: 0,
}

export default function FirstMinistryReport() {
  // The setter is handed to the score card directly, so the first argument of onClickScoreInfo
  // becomes the text shown below the card. It has to be a string, since React would call a
  // function as an updater.
  const [pressedInfo, setPressedInfo] = useState('Belum ada yang ditekan')
  // The first card falls from 80 to 78.4, a change of -1.6, under a very long name; the second has
  // 90.996, which rounds to 91.00 at two decimals, and a previous score of 0. In the key features,
  // description is taken out of each entry and passed as content, while title stays in the rest
  // and doubles as the React key.
  return (
    <>
      <Part name="MinistryReportCard, also with a footer of its own" ground="gray20">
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
      </Part>
      <Part name="MinistryReportScoreIcon: risen, fallen, the same" ground="gray20">
        <Space direction="horizontal" size={12} flexAlignItems="center">
          <MinistryReportScoreIcon size="default" averageScore={{ current: 95, previous: 90 }} />
          <MinistryReportScoreIcon size="default" averageScore={{ current: 70, previous: 80 }} />
          <MinistryReportScoreIcon size="small" averageScore={{ current: 40, previous: 40 }} />
        </Space>
      </Part>
      <Part name="MinistryReportScoreCard: press an “i”" ground="gray20">
        <MinistryReportScoreCard dimensionScore={scores} onClickScoreInfo={setPressedInfo} />
        <Text>{pressedInfo}</Text>
      </Part>
      <Part name="MinistryReportParagraph" ground="white">
        <MinistryReportParagraph
          content={header.methodology.description}
          size="small"
          color="gray70"
          family="serif"
        />
      </Part>
      <Part name="MinistryReportKeyFeatureCard" ground="white">
        {Object.values(content.methodology.keyFeatures).map(({ description, ...feature }) => (
          <MinistryReportKeyFeatureCard key={feature.title} {...feature} content={description} />
        ))}
      </Part>
      <Part name="MinistryReportNumberedListCard" ground="white">
        {Object.values(content.methodology.dimension).map((aspect, index) => (
          <MinistryReportNumberedListCard key={aspect.title} index={index} {...aspect} />
        ))}
      </Part>
      <Part name="MinistryReportContactUsCard" ground="white">
        {content.contactUs.map(contact => (
          <MinistryReportContactUsCard key={contact.title} {...contact} />
        ))}
      </Part>
    </>
  )
}

interface PartProps {
  name: string
  /**
   * The value goes unchanged to backgroundColor of View, so a new ground must be a colour name
   * that View knows.
   */
  ground: 'white' | 'gray20'
  children: ReactNode
}

/** The app always shows the ministry report in the light theme. */
function Part({ name, ground, children }: PartProps) {
  // The provider sits inside Sample, so only the children get the light theme and the sample's own
  // frame keeps the surrounding one. The children are created by the caller, but context follows
  // their place in the tree, so they still read the light theme.
  return (
    <Sample name={name} isWide>
      <ThemeProvider theme={getTheme('default-light')}>
        <View backgroundColor={ground} padding={16}>
          <Space direction="vertical" size={24}>
            {children}
          </Space>
        </View>
      </ThemeProvider>
    </Sample>
  )
}
