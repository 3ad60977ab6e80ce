import { fork } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { prepareToSpeak } from './programs.mjs'

const WORKER = new URL('speech/worker.mjs', import.meta.url)
const MOST_WORKERS = 4 // each holds the model in memory
const PHONEMES_AT_ONCE = 100

/**
 * Brings the shelf up to date with the clips, each an address and a recipe, and deletes what is no longer among them.
 * It may be stopped at any time and goes on where it was.
 */
export async function record(clips, shelf, report = console.log) {
  const missing = grouped(
    clips.filter(clip => !shelf.has(clip)),
    clip => clip.hash,
  )
  // copied before anything is replaced: two lines may have changed places
  const ready = missing.map(([clip]) => clip.bytes ?? shelf.twinOf(clip))
  const unspoken = missing.filter((_, i) => !ready[i])
  if (unspoken.length) prepareToSpeak()

  missing.forEach((twins, i) => ready[i] && twins.forEach(clip => shelf.put(clip, ready[i])))
  shelf.keepOnly(new Set(clips.map(clip => clip.address)))
  shelf.save()

  let done = 0
  await speak(batches(unspoken), (twins, bytes) => {
    for (const clip of twins) shelf.put(clip, bytes)
    shelf.save()
    report(`${++done} of ${unspoken.length}: ${twins[0].address}`)
  })
}

async function speak(waiting, finished) {
  const failures = []
  async function work() {
    const worker = fork(WORKER, { serialization: 'advanced' })
    try {
      while (waiting.length && worker.connected) {
        const batch = waiting.shift()
        const clips = batch.map(([clip]) => clip)
        const { files, error } = await ask(worker, { phrases: clips.map(clip => clip.phrase), sound: clips[0].sound })
        if (error) failures.push(`${clips.map(clip => clip.address).join(', ')}: ${error}`)
        else batch.forEach((twins, i) => finished(twins, files[i]))
      }
    } finally {
      if (worker.connected) worker.disconnect()
    }
  }
  await Promise.all(Array.from({ length: Math.min(MOST_WORKERS, availableParallelism(), waiting.length) }, work))
  if (failures.length) throw new Error(failures.join('\n'))
}

const ask = (worker, question) =>
  new Promise(resolve => {
    const died = () => resolve({ error: 'the process that spoke it ended; is there enough memory?' })
    worker.once('exit', died)
    worker.once('message', answer => {
      worker.off('exit', died)
      resolve(answer)
    })
    worker.send(question)
  })

/** Clips of one voice are spoken together, but for those that the others would colour. */
function batches(unspoken) {
  const length = batch => batch.reduce((sum, [clip]) => sum + clip.phrase.phonemes.length, 0)
  const company = ([{ sound, phrase, hash }]) => JSON.stringify([sound, phrase.alone && hash])
  return grouped(unspoken, company).flatMap(sameVoice => {
    const result = [[]]
    for (const twins of sameVoice) {
      if (length(result.at(-1)) >= PHONEMES_AT_ONCE) result.push([])
      result.at(-1).push(twins)
    }
    return result
  })
}

export function grouped(items, key) {
  const groups = new Map(items.map(item => [key(item), []]))
  for (const item of items) groups.get(key(item)).push(item)
  return [...groups.values()]
}
