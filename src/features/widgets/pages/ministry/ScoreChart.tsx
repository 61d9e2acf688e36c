import { formatScore, getMinistryReportColorByScore, Heading, Text, View } from '@/uikit'
import type { OverallReport } from '../../ministry-report/MinistryReportContext'

type Scores = OverallReport['previous_overall_scores']

const HEIGHT = 200
const BAR_WIDTH = 36
const SPACING = 14
const scaleValues = [100, 80, 60, 40, 20, 0]
const small = { fontSize: 10, lineHeight: 14 }

/** A bar chart of the last months' overall scores, from 0 to 100. */
export const ScoreChart = ({ prevOveralScores }: { prevOveralScores: Scores }) => (
  <View paddingBottom={32}>
    <View paddingX={20} marginBottom={32} style={{ gap: 8 }}>
      <Heading variant="red">Grafik Rapor Kementerian</Heading>
      <Text size="small" colorScheme="secondary">
        Grafik ini menampilkan rata-rata penilaian dari suatu Kementerian setiap bulannya.
      </Text>
    </View>
    <View
      flexDirection="row"
      flexJustifyContent="center"
      paddingX={8}
      paddingY={24}
      backgroundColor="smokeLight"
    >
      <Scale />
      {prevOveralScores.map(month => (
        <Bar key={month.period} {...month} />
      ))}
    </View>
  </View>
)

/** The centre of each number is at the height of its value. */
const Scale = () => (
  <View
    width={30}
    height={HEIGHT + small.lineHeight}
    marginTop={-small.lineHeight / 2}
    flexJustifyContent="space-between"
  >
    {scaleValues.map(value => (
      <Text
        key={value}
        colorScheme="secondary"
        textAlign="center"
        allowFontScaling={false}
        style={small}
      >
        {String(value)}
      </Text>
    ))}
  </View>
)

/** On a narrow screen the gaps between the bars shrink. */
const Bar = ({ period, overall_score: score }: Scores[number]) => (
  <View
    qaTag={`Bulan ${period}: ${formatScore(score)}`}
    width={BAR_WIDTH + SPACING}
    flexShrink={1}
    flexAlignItems="center"
  >
    <View height={HEIGHT} marginBottom={6} flexJustifyContent="flex-end">
      <View
        width={BAR_WIDTH}
        height={(Math.min(Math.max(score, 0), 100) / 100) * HEIGHT}
        borderTopLeftRadius={4}
        borderTopRightRadius={4}
        backgroundColor={getMinistryReportColorByScore(score).primary}
      />
    </View>
    <Text
      fontWeight="bold"
      color="black"
      textAlign="center"
      style={small}
    >{`Bulan ${period}`}</Text>
  </View>
)
