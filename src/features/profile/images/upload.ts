import type { MediaInput } from '@/core/data/schemaTypes'
import { fetchInTime } from '@/core/data/withDeadline'
import { settings } from '@/settings'

export interface UploadedImage {
  public_id: string
  secure_url?: string
  url: string
  width: number
  height: number
}

/** A large picture takes its time on a slow line. */
const UPLOAD_DEADLINE = 120_000

/** Hands a picture, as a data URL, to the image service. A refusal rejects with the service's words. */
export async function upload(file: string): Promise<UploadedImage> {
  const response = await fetchInTime(
    settings.PUBLIC_CLOUDINARY_UPLOAD_URL,
    {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ file }),
    },
    UPLOAD_DEADLINE,
  )
  const answer = (await response.json()) as UploadedImage & { message?: string }
  if (!response.ok) throw new Error(answer.message)
  return answer
}

/** What `CreateMedia` needs to make a record of an uploaded picture. */
export const toMediaInput = (image: UploadedImage, title?: string) =>
  ({
    title: title || 'Untitled Image',
    description: '',
    publicID: image.public_id,
    externalURL: image.secure_url || image.url,
    height: image.height,
    width: image.width,
    locationName: 'Jakarta',
    locationLat: -6.213519,
    locationLon: 106.822266,
    mediaType: 'IMAGE',
    mediaSourceID: '',
    photographer: '',
    eventDate: '',
  }) satisfies MediaInput
