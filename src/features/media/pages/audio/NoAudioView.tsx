/*
 * The message for an audio page without content, and a button that can go below it. The caller's
 * advice ends the description.
 */
import type { ReactNode } from 'react'
import { InvariantView } from '@/shell/InvariantView'
import { Button, View } from '@/uikit'

interface Props {
  /** Says what the reader can do instead. */
  advice: string
  /**
   * Shown inside the message view, for example a NoticeButton with the action that the advice
   * names.
   */
  children: ReactNode
}

export const NoAudioView = ({ advice, children }: Props) => (
  <View padding={24}>
    <InvariantView
      type="no-content"
      title="Oops! Belum ada konten Audio"
      description={`Tenang, konten terbaru akan segera hadir. ${advice}`}
    >
      {children}
    </InvariantView>
  </View>
)

export const NoticeButton = ({ label, onClick }: { label: string; onClick: () => void }) => (
  <View marginTop={20}>
    <Button variant="primary" onClick={onClick}>
      {label}
    </Button>
  </View>
)
