import { devices, expect, test } from '@playwright/test'
import { line, openEditorPage, title } from './editorPage'

test.use({ userAgent: devices['Pixel 7'].userAgent })

test('after a dialog the text gets the focus anew, which opens the keyboard, and keeps its caret', async ({
  page,
}) => {
  const { select, send, expectStory } = await openEditorPage(page, [title(), line('pagi')])
  const text = page.getByRole('textbox')
  await text.click()
  await select('pagi', 2)
  await text.evaluate(field =>
    field.addEventListener('focus', () => field.setAttribute('data-focused', '')),
  )
  await send({ type: 'open_keyboard' })
  await expect(text).toHaveAttribute('data-focused')
  await page.keyboard.type('X')
  await expectStory('heading-large(Judul)', 'paragraph(paXgi)')
})
