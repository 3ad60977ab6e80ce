// The sound tables that the game reads: content/README.md tells their form.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { forRow } from '../voice/programs.mjs'
import { CONTENT } from '../voice/shelf.mjs'
import { grouped } from '../voice/studio.mjs'
import { takesOf } from './takes.mjs'

const FOLDER = join(CONTENT, 'SoundTables')

/** The entries of every table, by the table's name. */
export function tablesOf(rooms) {
  const tables = grouped(
    rooms.flatMap(room => room.rows),
    row => row.table,
  )
  return new Map(tables.map(rows => [rows[0].table, grouped(rows, row => `${row.value} ${row.clip}`).map(entry)]))
}

function entry(rows) {
  const [{ table, clip, value, picture }] = rows
  return forRow(`${table}: ${clip}`, () => {
    if (!/^\w+(\.\w+)*$/.test(table)) throw new Error('needs a table whose name has only letters, digits and dots')
    if (!/^\d*$/.test(value)) throw new Error(`has the value "${value}", which is no whole number`)
    return {
      name: clip,
      value: value ? Number(value) : undefined,
      picture: picture || undefined,
      takes: rows.flatMap(takesOf),
    }
  })
}

export function writeTables(tables) {
  mkdirSync(FOLDER, { recursive: true })
  for (const file of readdirSync(FOLDER)) if (!tables.has(file.replace(/\.json$/, ''))) rmSync(join(FOLDER, file))
  for (const [name, entries] of tables)
    writeIfChanged(join(FOLDER, `${name}.json`), `[\n${entries.map(json).join(',\n')}\n]\n`)
}

/** one line a take, so that a changed row is a changed line */
function json({ takes, ...entry }) {
  const lines = takes.map(take => JSON.stringify(take))
  const list = lines.length === 1 ? lines[0] : `\n    ${lines.join(',\n    ')}\n  `
  return `  ${JSON.stringify(entry).slice(0, -1)},"takes":[${list}]}`
}

export function writeIfChanged(file, text) {
  if (!existsSync(file) || readFileSync(file, 'utf8') !== text) writeFileSync(file, text)
}
