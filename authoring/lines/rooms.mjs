// The table of lines: one file a room, one row a take.
import { readdirSync } from 'node:fs'
import { basename, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { readCsv, writeCsv } from '../voice/csv.mjs'

const HERE = fileURLToPath(new URL('.', import.meta.url))
const HALVES = ['newer', 'classic']
const DULL_WORDS = new Set('audio db data name clips clip event dialogue dialogues origin settings layers'.split(' '))

export const ACCENTS = ['uk', 'aus']

export const readRooms = () =>
  HALVES.flatMap(half =>
    readdirSync(join(HERE, half))
      .filter(name => name.endsWith('.csv'))
      .map(name => {
        const file = join(HERE, half, name)
        return { name: basename(name, '.csv'), half, file, rows: readCsv(file) }
      }),
  )

export const isSpoken = row => (row.kind === 'speech' || row.kind === 'voice') && row.text !== ''

/** What is recorded for a spoken row. The same words again ask for that country's voice, other words do not. */
export function recordingOf({ id, speaker, mood, text, ...row }, accent) {
  if (!accent) return { address: `Lines/${id}.ogg`, speaker, mood, text }
  const voice = row[accent] === text ? `${speaker} ${accent.toUpperCase()}` : speaker
  return { address: `Lines/${id}-${accent}.ogg`, speaker: voice, mood, text: row[accent] }
}

export const recordingsOf = room =>
  room.rows
    .filter(isSpoken)
    .flatMap(row => [
      recordingOf(row),
      ...ACCENTS.filter(accent => row[accent]).map(accent => recordingOf(row, accent)),
    ])

const wordingOf = ({ speaker, mood, text, uk, aus }) => JSON.stringify([speaker, mood, text, uk, aus])

/** Writes an id into every spoken row that has none. Rows that say the same in the same way may share one. */
export function giveIds(rooms) {
  const used = new Map()
  for (const row of rooms.flatMap(room => room.rows).filter(row => row.id)) {
    if (used.has(row.id) && used.get(row.id) !== wordingOf(row))
      throw new Error(`Two different lines have the id ${row.id}: leave it empty in the new one.`)
    used.set(row.id, wordingOf(row))
  }
  for (const { file, rows } of rooms) {
    const nameless = rows.filter(row => isSpoken(row) && !row.id)
    for (const row of nameless) {
      const stem = `${slug(row.table)}-${slug(row.clip)}`
      let take = 1
      while (used.has(`${stem}-${take}`)) take++
      row.id = `${stem}-${take}`
      used.set(row.id, wordingOf(row))
    }
    if (nameless.length) writeCsv(file, rows)
  }
}

function slug(name) {
  const words = name.normalize('NFKD').match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []
  const telling = words.map(word => word.toLowerCase()).filter(word => !DULL_WORDS.has(word))
  return telling.slice(0, 7).join('-') || 'line'
}
