/*
 * Shows the schedule table once for each entry of `tables`, whose values are the table's props.
 */
import { dummySchedules, TimeSignalTable } from '@/uikit'
import { Sample } from '../Sample'

const today = new Date().getDate()
/**
 * Up to seven entries around today's. On the 14th this is `slice(10, 17)`; on the 2nd `Math.max`
 * stops the start from going negative, which would count from the end, and leaves `slice(0, 5)`.
 */
const week = dummySchedules.slice(Math.max(0, today - 4), today + 3)
const sponsor = {
  primaryBackground: '#0f3d3e',
  primaryTextColor: '#ffffff',
  secondaryBackground: '#2f6f6b',
}

const tables = {
  'in its own colours': { schedules: week },
  "in a sponsor's colours, with a source": {
    schedules: week,
    colorConfiguration: sponsor,
    footer: 'Sumber: Bimas Islam Kementerian Agama RI',
  },
  'with empty colours': { schedules: week, colorConfiguration: {} },
  'while loading': { schedules: week.slice(0, 3), loading: true },
  'without days': { schedules: [] },
}

export default function FirstTimeSignalTable() {
  return Object.entries(tables).map(([name, table]) => (
    <Sample key={name} name={`TimeSignalTable: ${name}`} isWide>
      <TimeSignalTable {...table} />
    </Sample>
  ))
}
