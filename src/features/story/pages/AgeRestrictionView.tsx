import { useApolloClient } from '@apollo/client/react'
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { InvariantView } from '@/shell/InvariantView'
import { ServerDown } from '@/shell/ServerDown'
import { type Translate, useTranslation } from '@/shell/texts'
import { CardNames, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { Button, Text, View } from '@/uikit'
import type { AdultAnswer, RestrictionType } from './decideRestriction'
import { StoryViewPlaceholder } from './StoryViewPlaceholder'

interface Props {
  /** Undefined while the reader's record is loading. */
  restrictionType?: RestrictionType
  handleAllowConfirmation: (answer: AdultAnswer) => void
}

interface RestrictionProps extends Props {
  restrictionType: RestrictionType
}

interface Control {
  label: string
  qaTag: string
  variant?: 'primary'
  onPress: () => void
}

/** Shown instead of a story for adults. Its buttons lead to the next step, for example the login. */
export function AgeRestrictionView({ restrictionType, ...props }: Props) {
  const client = useApolloClient()
  if (!restrictionType) return <StoryViewPlaceholder />
  if (restrictionType === 'READER_UNREADABLE') {
    const refetchReader = () => client.refetchQueries({ include: [FindCurrentUserQuery.query] })
    return <ServerDown onRetry={refetchReader} />
  }
  return <Restriction {...props} restrictionType={restrictionType} />
}

function Restriction({ restrictionType, handleAllowConfirmation }: RestrictionProps) {
  const { t } = useTranslation()
  const { trackEvent } = useTracking()
  const navigation = useNavigation()
  const context = {
    card_name: CardNames.AGE_RESTRICTION,
    information_type: formatRestrictionType(restrictionType),
  }
  const controls = getControls(restrictionType, t, {
    goHome: () => navigation.dispatch(goToHomeAction),
    logIn: () => AuthHelper.requireLogin({ shouldStay: true }),
    setBirthDate: () => navigation.navigate('ProfileEdit', { shouldGoBack: true }),
    answer: handleAllowConfirmation,
  })
  return (
    <ScrollTracking
      id="adultRestriction"
      // The notice doesn't scroll, so its event is sent on mount.
      triggerTrackScrollOnMount
      scrollType={EventTypes.SCROLL_VIEW_FLAG}
      context={context}
    >
      <View flex={1} paddingY={8}>
        <InvariantView type="age-restrictor" qaTag="content18plus-warning-section">
          <View marginTop={10}>
            <Text fontWeight="bold" textAlign="center">
              {t('story:adult-access-content-restriction', 'Pembatasan Akses Konten Dewasa')}
            </Text>
          </View>
          <View marginTop={10}>
            <Text textAlign="center">{describe(restrictionType, t)}</Text>
          </View>
          <Controls>
            {controls.map(({ label, qaTag, variant, onPress }) => (
              <Button
                key={qaTag}
                block
                variant={variant}
                qaTag={qaTag}
                onClick={() => {
                  trackEvent({ name: EventTypes.CLICK_FLAG, context })
                  onPress()
                }}
              >
                {label}
              </Button>
            ))}
          </Controls>
        </InvariantView>
      </View>
    </ScrollTracking>
  )
}

const Controls = ({ children }: { children: ReactNode }) => (
  <View width="100%" marginY={16} style={{ gap: 10 }}>
    {children}
  </View>
)

export function formatRestrictionType(type: RestrictionType) {
  switch (type) {
    case 'LESS_THAN_18':
      return 'di bawah 18 tahun'
    case 'BIRTH_DATE':
      return 'atur tanggal lahir'
    case 'LOGIN':
      return 'login'
    default:
      return 'di atas 18 tahun'
  }
}

function describe(type: RestrictionType, t: Translate) {
  switch (type) {
    case 'PROTOTECTED_CONTENT':
      return 'Kamu dilindungi dari konten berbahaya'
    case 'LESS_THAN_18':
      return 'Kamu belum berusia di atas 18 tahun, temukan konten menarik lainnya di beranda.'
    case 'LOGIN':
      return 'Silahkan login terlebih dahulu untuk mengakses konten ini'
    case 'BIRTH_DATE':
      return 'Verifikasi usia kamu terlebih dahulu agar dapat mengakses konten ini'
    default:
      return t('story:are-you-over-18-years-old', 'Apakah kamu berusia 18 tahun ke atas?')
  }
}

interface StepHandlers {
  goHome: () => void
  logIn: () => void
  setBirthDate: () => void
  answer: (answer: AdultAnswer) => void
}

function getControls(type: RestrictionType, t: Translate, steps: StepHandlers): Control[] {
  const tag = (name: string) => `content18plus-warning-${name}-button`
  const step = (label: string, name: string, onPress: () => void): Control[] => [
    { label, qaTag: tag(name), variant: 'primary', onPress },
  ]
  switch (type) {
    case 'PROTOTECTED_CONTENT':
      return []
    case 'LESS_THAN_18':
      return step('Kembali ke beranda', 'back', steps.goHome)
    case 'LOGIN':
      return step('Login Sekarang', 'login', steps.logIn)
    case 'BIRTH_DATE':
      return step('Atur tanggal lahir', 'birthdate', steps.setBirthDate)
    default:
      return [
        { label: t('common:yes', 'Ya'), qaTag: tag('yes'), onPress: () => steps.answer('YES') },
        ...step(t('common:no', 'Tidak'), 'no', () => steps.answer('NO')),
      ]
  }
}
