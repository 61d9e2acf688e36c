import { CardFrame } from './Card'
import { usePage } from './PageContext'
import { RemoveButton } from './RemoveButton'

const labels = {
  Polling: 'Polling',
  Gallery: 'Galeri',
  Form: 'Formulir',
  LorvantaDerma: 'Donasi',
  Recipe: 'Resep',
  LiveBlog: 'Laporan langsung',
}

/** The story's add-ons, which readers see below its text. */
export function AddOns() {
  const { session, addOns } = usePage()
  const objects = addOns.flatMap(({ object }) => (object && 'id' in object ? [object] : []))
  if (objects.length === 0) return null
  return (
    <section className="add-ons" aria-label="Tambahan">
      {objects.map(object => {
        const label = labels[object.__typename]
        const title = 'name' in object ? object.name : 'title' in object ? object.title : null
        return (
          <CardFrame key={object.id} label={label} title={title}>
            <RemoveButton
              label={`Hapus ${label}`}
              onRemove={() => session.removeAddOn(object.id)}
            />
          </CardFrame>
        )
      })}
    </section>
  )
}
