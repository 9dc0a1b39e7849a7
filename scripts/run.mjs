import {spawn} from 'node:child_process';

/** Runs a program. Resolves with its whole output, and rejects with it when the program fails. */
export function run(command, args, {show = false, env = {}} = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      env: {...process.env, ...env},
      shell: process.platform === 'win32',
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', reject);
    child.on('close', (code) => (code === 0 ? resolve(output) : reject(new Error(output || `${command} ended with ${code}`))));
  });
}
