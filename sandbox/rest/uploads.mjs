/*
 * Stores uploaded files in memory and serves them again under the address it gave out. Both upload
 * handlers go through `store`, which numbers the files, and the last route finds that number
 * anywhere in a path. So `/files/unggahan-2` and `/image/upload/v1/unggahan-1.jpg` both work, and
 * the extension has no influence on the type.
 */
import { cdn } from '../content/media.mjs'
import { send, sendJson } from '../http.mjs'

export const uploadRoutes = [
  [/^\/upload\/image$/, storeImage],
  [/^\/upload\/form\/[^/]+\/question\/[^/]+$/, storeFile],
  [/\/unggahan-\d+(\.\w+)?$/, serveUpload],
]

/**
 * Belongs to the process and not to a world, so numbers and files are shared by all worlds and end
 * with the process.
 */
const uploads = new Map()
let serial = 1

function store(bytes, type) {
  const id = `unggahan-${serial++}`
  uploads.set(id, { bytes, type })
  return id
}

/** Takes a picture as a data URL, and responds like the image service. */
function storeImage({ response, json }) {
  // Without a match the empty array leaves `type` undefined, which leads to the 400 below.
  const [, type, coded] = String(json()?.file).match(/^data:([\w/+.-]+);base64,(.+)$/s) ?? []
  if (!type?.startsWith('image/')) return sendJson(response, { message: 'Invalid image file' }, 400)
  const bytes = Buffer.from(coded, 'base64')
  if (bytes.length > 10_000_000)
    return sendJson(response, { message: 'Image resolution is too big' }, 400)
  const id = store(bytes, type)
  const url = `${cdn}/image/upload/v1/${id}.jpg`
  sendJson(response, { public_id: id, secure_url: url, url, ...sizeOf(bytes) })
}

/** Expects one file part with the name "form_file". */
function storeFile({ response, bytes, headers }) {
  const boundary = headers['content-type']?.match(/boundary="?([^";]+)/)?.[1]
  // Latin-1 maps each byte to one character, so the file survives the way to text and back.
  const text = bytes.toString('latin1')
  const part =
    boundary && text.split(`--${boundary}`).find(piece => piece.includes('name="form_file"'))
  if (!part) return sendJson(response, { error: 'form_file is missing' }, 400)
  const start = part.indexOf('\r\n\r\n') + 4
  const type = part.match(/content-type:\s*([^\r\n]+)/i)?.[1] ?? 'application/octet-stream'
  if (/msdownload|x-sh/.test(type)) return sendJson(response, { error: 'wrong filetype' }, 400)
  // Cuts the line break that stands before the next boundary and isn't part of the file.
  const id = store(Buffer.from(part.slice(start, -2), 'latin1'), type)
  sendJson(response, { url: `${cdn}/files/${id}` })
}

function serveUpload({ response, path }) {
  const file = uploads.get(path.match(/unggahan-\d+/)[0])
  if (!file) return send(response, '', 'text/plain', 404)
  send(response, file.bytes, file.type)
}

/** PNG and JPEG files contain their size near the beginning. For other formats this returns a default size. */
function sizeOf(bytes) {
  // The PNG signature. The header chunk that follows has the width at byte 16 and the height at
  // byte 20.
  if (bytes.readUInt32BE(0) === 0x89504e47) {
    return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) }
  }
  // Walks the JPEG segments after the two-byte start marker. A segment's length counts itself but
  // not its marker, hence the 2: a segment at 2 with length 16 leads to 20.
  for (
    let at = 2;
    at + 9 < bytes.length && bytes[at] === 0xff;
    at += 2 + bytes.readUInt16BE(at + 2)
  ) {
    // Frame headers store the height before the width.
    const isFrame = bytes[at + 1] >= 0xc0 && bytes[at + 1] <= 0xc3
    if (isFrame) return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) }
  }
  return { width: 1200, height: 900 }
}
