import { readFileSync } from 'node:fs'

/** the phoneme letters of the speech model and their numbers */
export const letterIds = JSON.parse(readFileSync(new URL('../model/letters.json', import.meta.url), 'utf8'))

export const unknownLetters = phonemes => [...new Set(phonemes)].filter(letter => !(letter in letterIds)).join(' ')
