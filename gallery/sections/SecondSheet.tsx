import {
  BottomSheetProvider,
  Button,
  ConfirmationDialog,
  Text,
  useBottomSheetContext,
  View,
} from '@/uikit2'

export default function SecondSheet() {
  return (
    <BottomSheetProvider>
      <Triggers />
    </BottomSheetProvider>
  )
}

function Triggers() {
  const { bottomSheetRef } = useBottomSheetContext()
  const sheet = () => bottomSheetRef?.current
  const close = () => sheet()?.dismiss()
  const actions = {
    cancel: { text: 'Batal', onClick: close },
    proceed: { text: 'Blokir', onClick: close },
  }
  const dialog = { title: 'Blokir pengguna?', onClose: close, children: question }
  return (
    <View flexGap={12}>
      <Button
        onClick={() =>
          sheet()?.present({
            Component: ConfirmationDialog,
            props: { ...dialog, actions },
            options: { mode: 'fixed-height', height: '35%' },
          })
        }
      >
        Confirmation
      </Button>
      <Button
        onClick={() =>
          sheet()?.present({
            Component: ConfirmationDialog,
            props: { ...dialog, actions: { ...actions, layout: 'full-width' } },
            options: { mode: 'dynamic' },
          })
        }
      >
        As high as its content
      </Button>
      <Button
        onClick={() => sheet()?.present({ Component: LongText, options: { mode: 'dynamic' } })}
      >
        Scrolling
      </Button>
      <Button
        onClick={() =>
          sheet()?.present({ Component: Short, options: { mode: 'snap', height: ['20%', '50%'] } })
        }
      >
        Two heights
      </Button>
    </View>
  )
}

const question = 'Kamu tidak akan melihat konten dan komentar dari pengguna ini lagi.'

function Short() {
  return <Text>Tarik ke atas</Text>
}

function LongText() {
  return Array.from({ length: 60 }, (_, line) => `Baris ${line + 1}`).map(line => (
    <Text key={line}>{line}</Text>
  ))
}
