import type { ReactNode } from 'react'
import { ScrollView, type ViewStyle } from 'react-native'
import { Gradient } from '@/platform/gradient'
import {
  colors,
  Image,
  MinistryReportNumberedListCard,
  MinistryReportParagraph,
  type PaletteName,
  Text,
  type TextRun,
  useUikit,
  View,
} from '@/uikit'
import { useFocusedPageView } from './useFocusedPageView'

/** A tab with only text and pictures. */
export function InformationPage({ page, children }: { page: string; children: ReactNode }) {
  useFocusedPageView(page)
  return (
    <ScrollView
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ gap: 40, paddingBottom: 32 }}
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  )
}

interface SectionProps {
  label: string
  texts: { title: string; description: TextRun[] }
  /** The colour of the section's texts, for a dark background. */
  color?: PaletteName
  /** Whether this is the first section of the page. */
  isFirst?: boolean
}

export const Section = ({ label, texts, color, isFirst }: SectionProps) => (
  <View paddingX={20} paddingTop={isFirst ? 32 : 0} style={{ gap: 12 }}>
    <Text size="small" fontWeight="medium" color={color ?? 'redDark'}>
      {label}
    </Text>
    <Title color={color}>{texts.title}</Title>
    <Paragraph content={texts.description} color={color} />
  </View>
)

export const Title = ({
  color = 'black',
  children,
}: {
  color?: PaletteName
  children?: string
}) => (
  <Text accessibilityRole="header" size="display-small" fontWeight="bold" color={color}>
    {children}
  </Text>
)

export const Paragraph = ({
  content,
  color = 'gray70',
}: {
  content: TextRun[]
  color?: PaletteName
}) => <MinistryReportParagraph content={content} size="small" color={color} family="serif" />

export const NumberedList = ({ items, gap }: { items: SectionProps['texts'][]; gap: number }) => (
  <View paddingX={20} style={{ gap }}>
    {items.map(({ title, description }, index) => (
      <MinistryReportNumberedListCard
        key={title}
        index={index}
        title={title}
        description={description}
      />
    ))}
  </View>
)

/** A picture as wide as the page. */
export function Picture({ source, aspectRatio }: { source: string; aspectRatio: number }) {
  const { toCDN } = useUikit()
  return (
    <Image
      background={toCDN(source, 'best', 1080)}
      aspectRatio={aspectRatio}
      objectFit="cover"
      style={{ width: '100%' }}
    />
  )
}

/** The shadow of the tab bar on the content below. */
export const TopShadow = () => (
  <Gradient colors={['rgba(0, 0, 0, 0.1)', 'rgba(0, 0, 0, 0)']} style={shadow} />
)

const shadow: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  height: 32,
  pointerEvents: 'none',
}

export const RedToBlack = (props: { style?: ViewStyle; children: ReactNode }) => (
  <Gradient colors={['rgba(170, 15, 49, 1)', 'rgba(0, 0, 0, 1)']} {...props} />
)
