// A row of the table of lines -> what the game plays or shows for it.
import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { roleOf } from '../voice/casting.mjs'
import { CONTENT } from '../voice/shelf.mjs'
import { ACCENTS, isSpoken, recordingOf } from './rooms.mjs'

const KINDS = ['speech', 'voice', 'effect', 'music', 'screen']
// seconds, fitted to the recorded lines
const PACE = { start: 0.38, letter: 0.059, pause: 0.12, ellipsis: 0.6 }
const SHORT_EFFECT = 0.5
const FOLLOWED = 'Storyteller' // children follow with their eyes

export const exists = address => existsSync(join(CONTENT, address))

/** One take, or one for each numbered variant of the row's effect. */
export function takesOf(row) {
  if (!KINDS.includes(row.kind)) throw new Error(`has the kind "${row.kind}"; there are ${KINDS.join(', ')}`)
  const isSound = row.kind !== 'screen' && !isSpoken(row)
  const variants = isSound ? variantsOf(row.effect) : [undefined]
  return variants.map(variant => {
    const played = accent => {
      if (row.kind === 'screen') return { text: row[accent ?? 'text'] }
      return isSound ? sound(accent ? row[accent] : variant, row) : speech(recordingOf(row, accent))
    }
    const accents = ACCENTS.filter(accent => row[accent]).map(accent => [accent, played(accent)])
    return {
      kind: row.kind,
      look: row.look || undefined,
      speaker: row.speaker || undefined,
      text: row.text || undefined,
      ...played(),
      loop: row.loop === 'yes' || undefined,
      ...Object.fromEntries(accents),
    }
  })
}

function speech({ address, speaker, text }) {
  return exists(address) ? { text, ...file(address, speaker === FOLLOWED) } : { text, seconds: secondsToSay(text, roleOf(speaker)) }
}

function secondsToSay(text, { speed }) {
  const count = pattern => text.match(pattern)?.length ?? 0
  // a digit is as long as a short word
  const letters = count(/\p{L}/gu) + 5 * count(/\d/g)
  const pauses = PACE.pause * count(/[,.!?:;] /g) + PACE.ellipsis * count(/… /g)
  return rounded(PACE.start + (PACE.letter * letters + pauses) / speed)
}

function sound(name, row) {
  if (name.startsWith('NEW'))
    return { seconds: Number(row.seconds || (name.match(/([\d.]+) s\b/)?.[1] ?? SHORT_EFFECT)) }
  const address = addressOf(name)
  if (!address) throw new Error(`plays "${name}", which is neither in content/Effects nor in content/Music`)
  return file(address)
}

const addressOf = name => [`Effects/${name}.ogg`, `Music/${name}.ogg`].find(exists)

function variantsOf(effect) {
  if (!effect.endsWith('-#')) return [effect]
  const numbered = number => effect.replace('#', number)
  const names = [numbered(1)]
  while (addressOf(numbered(names.length + 1))) names.push(numbered(names.length + 1))
  return names
}

/**
 * An Ogg Vorbis file tells its rate in its first page, and in its last how many samples there were. Ours tell in their
 * comment when each word starts.
 */
function file(address, isFollowed) {
  const bytes = readFileSync(join(CONTENT, address))
  const rate = bytes.readUInt32LE(bytes.indexOf('\x01vorbis') + 12)
  const samples = bytes.readBigUInt64LE(bytes.lastIndexOf('OggS\0') + 6)
  const starts = isFollowed ? bytes.toString('latin1').match(/STARTS=([\d.,]+)/)?.[1].split(',').map(Number) : undefined
  return { address, seconds: rounded(Number(samples) / rate), starts }
}

const rounded = seconds => Math.round(seconds * 100) / 100
