import { parseArgs } from 'node:util'
import { lineRecipe } from '../voice/clips.mjs'
import { command, forRow } from '../voice/programs.mjs'
import { Shelf } from '../voice/shelf.mjs'
import { record } from '../voice/studio.mjs'
import { fillEnums } from './enums.mjs'
import { giveIds, readRooms, recordingsOf } from './rooms.mjs'
import { tablesOf, writeTables } from './tables.mjs'
import { exists } from './takes.mjs'

const USAGE = `authoring/lines/make            gives ids, records what is new or changed, writes the sound tables and enums
authoring/lines/make ROOM…      the same, and records what these rooms of the classic half still lack
authoring/lines/make --tables   records nothing`

function recordRooms(rooms, named) {
  const unknown = named.find(name => !rooms.some(room => room.name === name))
  if (unknown) throw new Error(`There is no room ${unknown}.\n${USAGE}`)
  const isWanted = (room, line) => room.half === 'newer' || named.includes(room.name) || exists(line.address)
  const lines = rooms.flatMap(room => recordingsOf(room).filter(line => isWanted(room, line)))
  const byAddress = new Map(lines.map(line => [line.address, line]))
  const clips = [...byAddress].map(([address, line]) => ({ address, ...forRow(address, () => lineRecipe(line)) }))
  return record(clips, Shelf.of('lines'))
}

await command(async () => {
  const options = { tables: { type: 'boolean' }, help: { type: 'boolean' } }
  const { values, positionals } = parseArgs({ options, allowPositionals: true })
  if (values.help) return console.log(USAGE)

  const rooms = readRooms()
  giveIds(rooms)
  if (!values.tables) await recordRooms(rooms, positionals)
  const tables = tablesOf(rooms)
  writeTables(tables)
  fillEnums(tables)
})
