// There is no Australian dictionary: a line is read in British by espeak-ng, and its vowels are exchanged.
import { run } from '../programs.mjs'
import { withIpa } from './spoken.mjs'

// prettier-ignore
const VOWELS = {
  aɪə: 'ɑeə', aʊə: 'æɔə', eɪ: 'æɪ', aɪ: 'ɑe', ɔɪ: 'oɪ', əʊ: 'əʉ', oʊ: 'əʉ', aʊ: 'æɔ', eə: 'eː', iə: 'ɪə', ʊə: 'oː',
  uː: 'ʉː', ɔː: 'oː', oː: 'oː', ɑː: 'ɐː', ɜː: 'ɜː', iː: 'iː', i: 'iː', u: 'ʉː', a: 'æ', ɛ: 'e', ɒ: 'ɔ', ʌ: 'ɐ', ɐ: 'ə',
  ᵻ: 'ə', r: 'ɹ',
}
const ANY_VOWEL = new RegExp(Object.keys(VOWELS).join('|'), 'g')

const british = words =>
  run('espeak-ng', ['-v', 'en-gb-x-rp', '-q', '--ipa', words]).toString().trim().replace(/\s+/g, ' ')

const exchanged = ipa =>
  ipa
    .replace(/(?<=w)([ˈˌ]?)ɒn(?=z?(?!\p{L}))/gu, '$1ʌn') // one
    .replace(/(?<![aeɔ])ɪ(?!\p{L})/gu, 'iː') // happy
    .replace(ANY_VOWEL, vowel => VOWELS[vowel])

/** the whole text as Australian IPA between slashes */
export function australian(text) {
  let result = ''
  for (const part of withIpa(text, 'AUS').split(/(\/[^/]+\/|[.,:;!?…"]+)/)) {
    if (!/[\p{L}\p{N}]/u.test(part)) {
      result += part.trim()
      continue
    }
    const joined = !result || (result.endsWith('/') && !/^[ /]/.test(part))
    result += `${joined ? '' : ' '}/${exchanged(part[0] === '/' ? part.slice(1, -1) : british(part))}/`
  }
  return result.replaceAll('/ /', ' ')
}
