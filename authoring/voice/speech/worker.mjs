// One process of the studio: renders what it is sent, one batch after the other.
import { render } from './render.mjs'

process.on('message', async ({ phrases, sound }) => {
  const answer = await render(phrases, sound).then(
    files => ({ files }),
    error => ({ error: error.message }),
  )
  if (process.connected) process.send(answer, gone => gone && process.exit())
})
process.on('disconnect', () => process.exit())
