import type { Element } from 'slate'
import { type RenderElementProps, useSelected, useSlateSelector } from 'slate-react'
import { asNumber, asRecord, asText } from '@/document/engine/readValue'
import { getCoverID } from '@/features/writing/editor/rules/storyDocument'
import { getPictureID } from '../model/pictures'
import { toStoryValue } from '../model/storyValue'
import { usePage } from './PageContext'
import { getPressHandlers, RemoveBlockButton } from './RemoveButton'
import { scrollToCaret } from './scrollToCaret'

export function Picture({ attributes, element, children }: RenderElementProps) {
  const { session, isLocked, ...page } = usePage()
  const image = asRecord(element.image) ?? {}
  const id = getPictureID(element)
  // `getCoverID` also chooses the cover when the draft is saved.
  const isCover = useSlateSelector(
    ({ children: blocks }) => id === getCoverID(toStoryValue(blocks), page),
  )
  return (
    <div {...attributes}>
      {children}
      <div contentEditable={false} className="picture" data-selected={useSelected()}>
        <img
          src={asText(image.externalURL ?? image.secure_url ?? image.url)}
          alt={asText(image.title) ?? ''}
          width={asNumber(image.width) || undefined}
          height={asNumber(image.height) || undefined}
          draggable={false}
        />
        {isCover && <span className="pill cover" data-label="Sampul" />}
        {!isCover && !isLocked && id && (
          <button
            type="button"
            className="pill"
            data-label="Jadikan sampul"
            {...getPressHandlers(() => session.chooseCover(id))}
          />
        )}
        <RemoveBlockButton label="Hapus gambar" element={element} />
      </div>
    </div>
  )
}

/** Shows the picture that is being uploaded if it belongs above `nextBlock`, or at the end without a `nextBlock`. */
export function UploadingPicture({ nextBlock }: { nextBlock?: Element }) {
  const { upload } = usePage()
  const isInPosition = useSlateSelector(
    editor => upload !== null && editor.children[upload.position.index()] === nextBlock,
  )
  if (!upload || !isInPosition) return null
  return (
    <div contentEditable={false} className="picture upload">
      {upload.preview && <img src={upload.preview} alt="" onLoad={scrollToCaret} />}
      <span className="pill" role="status">
        Mengunggah gambar…
      </span>
    </div>
  )
}
