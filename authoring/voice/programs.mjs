// What the voices need from outside: each is installed, or asked for by name, when it is first needed.
import { execFileSync, execSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'

const HERE = fileURLToPath(new URL('.', import.meta.url))
const PACKAGES = { 'espeak-ng': 'espeak-ng', oggenc: 'vorbis-tools', oggdec: 'vorbis-tools' }

/** Runs a program and gives the bytes that it writes. */
export function run(program, options, input) {
  try {
    return execFileSync(program, options, { input, maxBuffer: 2 ** 28 })
  } catch (error) {
    throw error.code === 'ENOENT' ? new Error(`needs ${program}: install the package ${PACKAGES[program]}`) : error
  }
}

export function prepareToSpeak() {
  if (!existsSync(join(HERE, 'node_modules/onnxruntime-node')))
    execSync('npm ci --ignore-scripts', { cwd: HERE, stdio: 'inherit' })
}

/** Runs a command; what goes wrong is told in a sentence and not as a stack of calls. */
export async function command(main) {
  try {
    await main()
  } catch (error) {
    console.error(error instanceof TypeError && !error.code ? error : error.message)
    process.exitCode = 1
  }
}

/** Does the work and, when it fails, says for which row. */
export function forRow(row, work) {
  try {
    return work()
  } catch (error) {
    throw new Error(`${row} ${error.message}`, { cause: error })
  }
}
