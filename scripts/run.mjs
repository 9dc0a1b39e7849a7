import {spawn} from 'node:child_process';
import {constants, setPriority} from 'node:os';

/**
 * Runs a program. Resolves with its whole output, and rejects with it when the program fails.
 * One that can wait takes only what the others leave of the processor.
 */
export function run(command, args, {show = false, env = {}, canWait = false} = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      env: {...process.env, ...env},
      shell: process.platform === 'win32',
    });
    if (canWait && child.pid) setPriority(child.pid, constants.priority.PRIORITY_LOW);
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', reject);
    child.on('close', (code) => (code === 0 ? resolve(output) : reject(new Error(output || `${command} ended with ${code}`))));
  });
}
