// One word -> its readings in phoneme letters: from the dictionary, from its stem, from its parts, or as espeak-ng guesses
import { readFileSync } from 'node:fs'
import { gunzipSync } from 'node:zlib'
import { run } from '../programs.mjs'
import { fromIpa } from './ipa.mjs'

const KNOWN = { US: read('us'), UK: read('uk') }

// a word, its phoneme letters, and others: as a verb, at the end of a phrase, before a vowel
function read(accent) {
  const packed = readFileSync(new URL(`dictionary/${accent}.txt.gz`, import.meta.url))
  const lines = gunzipSync(packed).toString().trim().split('\n')
  return new Map(
    lines.map(line => {
      const [word, usual, ...others] = line.split(' ')
      return [word, { usual, ...Object.fromEntries(others.map(other => other.split(':'))) }]
    }),
  )
}

const WEAK_I = { US: 'ᵻ', UK: 'ɪ' }
const plural = (stem, accent) =>
  stem + (/[szʃʒʧʤ]$/.test(stem) ? WEAK_I[accent] + 'z' : /[ptkfθ]$/.test(stem) ? 's' : 'z')
const past = (stem, accent) => stem + (/[tTd]$/.test(stem) ? WEAK_I[accent] + 'd' : /[pkfθsʃʧ]$/.test(stem) ? 't' : 'd')
const ENDINGS = [
  ["'s", plural],
  ['s', plural],
  ['es', plural],
  ['ed', past],
  ['ing', stem => stem + 'ɪŋ'],
  ['er', (stem, accent) => stem + (accent === 'US' ? 'əɹ' : 'ə')],
  ['est', (stem, accent) => stem + WEAK_I[accent] + 'st'],
]

function stems(word, ending) {
  const rest = word.slice(0, -ending.length)
  const shapes = [rest.replace(/i$/, 'y'), rest, rest.replace(/(.)\1$/, '$1')] // tried, hopped
  return ending[0] === 'e' ? [rest + 'e', ...shapes] : [...shapes, rest + 'e'] // hoped, hoping
}

function fromStem(word, accent) {
  for (const [ending, add] of ENDINGS.filter(([ending]) => word.endsWith(ending)))
    for (const stem of stems(word, ending)) {
      const readings = KNOWN[accent].get(stem) ?? (add === plural && fromStem(stem, accent)) // farmers
      if (!readings) continue
      const { usual, end = usual, verb = end } = readings
      if (add === plural) return { usual: add(end, accent) }
      return {
        usual: add(accent === 'US' ? verb.replace(/(?<=[AIOWYiuæɑɔəɛɪɹʊʌ])t$/, 'T') : linkR(stem, verb), accent),
      }
    }
}

/** the British r that is only heard before a vowel */
export const linkR = (word, said) => (/re?$/.test(word) && /[əː]$/.test(said) ? said + 'ɹ' : said)

function fromParts(word, accent) {
  if (!word.includes('-')) return
  const parts = word.split('-').map(part => lookUp(part, accent).usual)
  if (/ty-/.test(word)) return { usual: parts.join(' ') } // twenty-one
  if (parts.length === 2) return { usual: parts[0] + parts[1].replace('ˈ', 'ˌ') } // night-light
  return { usual: parts.join('') } // hee-hee-hee
}

// how espeak-ng writes what fromIpa knows by another sign
const SIGNS = { ɐ: 'ə', ɾ: 't', ʔ: 't', n̩: 'ən', l̩: 'əl' }
const AMERICAN = { ...SIGNS, ɜː: 'ɝ', ɝɹ: 'ɝ', ɚɹ: 'ɚ', oː: 'ɔ', ː: '' }

function guess(word, accent) {
  const ipa = run('espeak-ng', ['-q', '--ipa', '-v', accent === 'US' ? 'en-us' : 'en-gb', word]).toString()
  const signs = accent === 'US' ? AMERICAN : { ...SIGNS, ᵻ: 'ɪ' }
  const plain = Object.entries(signs).reduce(
    (text, [sign, ours]) => text.replaceAll(sign, ours),
    ipa.replace(/\(.*?\)/g, ''),
  )
  return { usual: fromIpa(plain.trim(), accent) }
}

const found = { US: new Map(), UK: new Map() }

export function lookUp(word, accent) {
  const seen = found[accent]
  const plain = word.replace(/'$/, '')
  if (!seen.has(word))
    seen.set(
      word,
      KNOWN[accent].get(plain) ?? fromStem(plain, accent) ?? fromParts(plain, accent) ?? guess(plain, accent),
    )
  return seen.get(word)
}
