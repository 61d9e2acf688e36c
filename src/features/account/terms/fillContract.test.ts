import { fillContract } from './fillContract'

test('markup and placeholders in a name are inserted as plain text', () => {
  const filled = fillContract('{{NAME}}, {{DATE}}', '<b>$& {{DATE}}', '2025-01-04T18:00:00Z')
  expect(filled).toBe('&lt;b&gt;$&amp; {{DATE}}, 5 Januari 2025')
})
