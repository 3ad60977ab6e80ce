// A clip's recipe: what is said and how, or which file is copied, and a hash that changes with them.
import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { accentOf, roleOf, sound } from './casting.mjs'
import { readCsv } from './csv.mjs'
import { line, word } from './speech/phrase.mjs'
import { australian } from './text/australian.mjs'
import { fromIpa } from './text/ipa.mjs'
import { unknownLetters } from './text/letters.mjs'
import { phonemes } from './text/phonemes.mjs'

// raise it when clips would sound different though their rows are the same: all are then recorded again
const VERSION = 4
const NARRATORS = { US: 'Narrator', UK: 'Narrator UK', AUS: 'Narrator AUS' }
const LETTER_SOUNDS = readCsv(new URL('letter-sounds/sounds.csv', import.meta.url))
const MISHEARD = readCsv(new URL('text/dictionary/misheard.csv', import.meta.url))

export function lineRecipe({ speaker, mood, text }) {
  const role = roleOf(speaker)
  const accent = accentOf(role)
  const written = accent === 'AUS' ? australian(text) : text
  const alone = written.match(/^\/([^/]+)\/$/)?.[1].replace(/ə̆|ʰ/g, '')
  const ready = speaker === NARRATORS[accent] && LETTER_SOUNDS.find(row => row.accent === accent && row.ipa === alone)
  return ready ? copied(ready) : spoken(line(phonemes(written, accent)), sound(role, mood))
}

/** for a row of the curriculum's media.csv */
export function curriculumRecipe({ folder, accent, ipa, hold }) {
  const ready = LETTER_SOUNDS.find(row => row.accent === accent && row.ipa === ipa && row.hold === hold)
  if (ready) return copied(ready)
  const misheard = MISHEARD.find(row => row.accent === accent && row.ipa === ipa.replace('ˈ', ''))
  if (misheard) return spoken(clearer(misheard), slower(teacher(accent), misheard.speed))
  const said = fromIpa(ipa, accent, hold)
  const isSentence = folder.startsWith('CurriculumSentences') && ipa.includes(' ')
  return spoken(isSentence ? line(`${said}.`) : word(said), teacher(accent))
}

/** Left alone the British voices draw out a last consonant, "piggy" for "pig": they borrow the American's timing. */
function teacher(accent) {
  const narrator = accent => sound(roleOf(NARRATORS[accent]), 'warm')
  return accent === 'US' ? narrator('US') : { ...narrator(accent), timing: narrator('US').voice }
}

function clearer({ said, towards, share }) {
  const phrase = { ...word(said), alone: true }
  if (!towards) return phrase
  if ([...towards].length !== [...said].length) throw new Error(`leans towards ${towards}, which has other letters`)
  return { ...phrase, towards: word(towards).phonemes, share: Number(share) }
}

const slower = (sound, speed) => ({ ...sound, speed: sound.speed * Number(speed || 1) })

const hash = content => createHash('sha256').update(content).digest('hex').slice(0, 16)

function spoken(phrase, sound) {
  const unknown = unknownLetters(phrase.phonemes + (phrase.towards ?? ''))
  if (unknown) throw new Error(`has sounds that the voice does not know: ${unknown}`)
  return { phrase, sound, hash: hash(JSON.stringify([VERSION, phrase, sound])) }
}

function copied({ file }) {
  const bytes = readFileSync(new URL(`letter-sounds/${file}`, import.meta.url))
  return { bytes, hash: hash(bytes) }
}
