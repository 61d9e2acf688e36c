import { colors } from '@/uikit'
import { useFindLatestTermsAndConditionsQuery } from '../operations/FindLatestTermsAndConditionsQuery'
import { DocumentRenderer } from './DocumentRenderer'

interface Props {
  /** Adds a note on what the account can't do without the agreement. */
  withUserDisclaimer?: boolean
  /** Adds a note on what pressing "Setujui Semua" means. */
  withDisclaimer?: boolean
}

const disclaimerBlock = `<div style="width:100%"><span style="font-weight:bold">Perlu Diperhatikan</span><ul>
<li>Akun Anda hanya dapat digunakan untuk membaca dan membagikan berita karena Anda tidak menyetujui Ketentuan dan Kebijakan Privasi lorvanta.</li>
<li>Tinjau dan setujui Ketentuan dan Kebijakan Privasi di bawah ini untuk melanjutkan berinteraksi.</li>
</ul><div style="font-weight:bold;margin:16px 0px">Ketentuan dan Kebijakan Privasi</div></div>`

const agreementNote = `<div style="background-color:${colors.smokeDark};border-radius:8px;padding:16px;margin-bottom:32px;color:#000000">
Dengan klik <b>Setujui Semua</b>, saya telah membaca dan menyetujui Ketentuan dan Kebijakan Privasi lorvanta.</div>`

/** The latest terms. */
export function TNCRenderer({ withUserDisclaimer, withDisclaimer }: Props) {
  const { data, loading, refetch } = useFindLatestTermsAndConditionsQuery({
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const notes = (withDisclaimer ? agreementNote : '') + (withUserDisclaimer ? disclaimerBlock : '')
  return (
    <DocumentRenderer
      loading={loading}
      document={data?.FindLatestTermsAndConditions?.document?.document}
      injectedJavascript={`document.body.insertAdjacentHTML('afterbegin', ${JSON.stringify(notes)});`}
      onRetry={() => refetch().catch(() => {})}
    />
  )
}
