import { writeFileSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { curriculumRecipe, lineRecipe } from './clips.mjs'
import { readCsv } from './csv.mjs'
import { command, forRow, prepareToSpeak } from './programs.mjs'
import { Shelf } from './shelf.mjs'
import { record } from './studio.mjs'

const USAGE = `authoring/voice/make --curriculum    records what is new or changed in authoring/curriculum/media.csv
authoring/voice/make --say "Hello there!" --to hello.ogg [--as Pellix] [--mood excited]    tries a line out`

function recordCurriculum() {
  const rows = readCsv(new URL('../curriculum/media.csv', import.meta.url)).filter(
    row => row.kind === 'sound' && row.ipa,
  )
  const clips = rows.map(row => {
    const address = `${row.folder}/${row['file name']}.ogg`
    return { address, ...forRow(`media.csv: ${address}`, () => curriculumRecipe(row)) }
  })
  return record(clips, Shelf.of('curriculum'))
}

async function tryOut({ say: text, as: speaker, mood, to: file }) {
  const { bytes, phrase, sound } = forRow(`"${text}"`, () => lineRecipe({ speaker, mood, text }))
  if (bytes) return writeFileSync(file, bytes)
  prepareToSpeak()
  const { render } = await import('./speech/render.mjs')
  const [spoken] = await render([phrase], sound)
  writeFileSync(file, spoken)
  console.log(phrase.phonemes)
}

await command(() => {
  const { values } = parseArgs({
    options: {
      curriculum: { type: 'boolean' },
      say: { type: 'string' },
      to: { type: 'string' },
      as: { type: 'string', default: 'Narrator' },
      mood: { type: 'string', default: 'warm' },
    },
  })
  if (values.curriculum) return recordCurriculum()
  if (values.say && values.to) return tryOut(values)
  throw new Error(USAGE)
})
