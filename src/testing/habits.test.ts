/*
 * Reads the sources into memory once, when the module loads, and checks them as plain text with
 * patterns. The folders are relative, so the run has to start in the project's root. Test files
 * and the testing folder are left out, so a use there doesn't count.
 */
import {readdirSync, readFileSync} from 'node:fs';
import {posix} from 'node:path';

import {dependencies} from '../../package.json';

/** What neither the compiler nor lint can see, since it shows only in all files together. */
const sources = ['src', 'school', 'scripts'].flatMap((folder) =>
  readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter((name) => /\.(tsx?|mjs)$/.test(name) && !/\.test\.|^testing/.test(name))
    .map((name): [file: string, text: string] => [`${folder}/${name}`, readFileSync(`${folder}/${name}`, 'utf8')]),
);
/**
 * The line break between files lets a pattern with ^ find an export on a file's first line.
 */
const everything = sources.map(([, text]) => text).join('\n');

test('a pair of colours that stands in three places has a name, and is then taken by it', () => {
  const plain = (colour: string) => colour.toLowerCase().replace(/^'(white|#fff)'$/, "'#ffffff'").replace(/^'(black|#000)'$/, "'#000000'");
  const places = new Map<string, string[]>();
  for (const [file, text] of sources) {
    for (const [, day, night] of text.matchAll(/\bshade\(([^,()]+), ([^,()]+)\)/g)) {
      const pair = `${plain(day!)}, ${plain(night!)}`;
      places.set(pair, [...(places.get(pair) ?? []), file]);
    }
  }
  // A file is listed once per call, so repeats within one file count too. Two uses pass and three
  // fail; once shades.ts has the pair, a single use elsewhere makes two, which is over its limit
  // of 1.
  expect([...places].filter(([, files]) => files.length > (files.includes('src/components/shades.ts') ? 1 : 2))).toEqual([]);
});

/** Belong to what their modules offer, though no screen of today asks for them. */
const offered = ['createAction', 'GetHomeTopBgConfig', 'isActivityDuration', 'isLessThan48Hours', 'isLiveActivity'];

test('nothing is kept for tests alone', () => {
  const uses = new Map<string, number>();
  for (const [word] of everything.matchAll(/\w+/g)) uses.set(word, (uses.get(word) ?? 0) + 1);
  const exported = [...everything.matchAll(/^export (?:async )?(?:const|function|class|interface|type|enum) (\w+)/gm)].map(([, name]) => name!);
  // A count of 1 is the declaration itself; a mention in a comment is enough to pass. An offered
  // name that gets used fails here as well, until it leaves the list.
  expect(exported.filter((name) => uses.get(name) === 1).sort()).toEqual(offered.sort());
});

/** What other packages ask for, or the tools that build the app. */
const asked = ['@expo/metro-runtime', '@react-native/assets-registry', 'expo', 'expo-font', 'react-dom', 'react-native-screens', 'react-native-web'];

test('the host links no library that the app has left behind', () => {
  expect(Object.keys(dependencies).filter((name) => !asked.includes(name) && !everything.includes(`'${name}'`) && !everything.includes(`'${name}/`))).toEqual([]);
});

/** What a file needs before it can run: neither its types nor what it loads later. */
function needs(file: string, text: string, files: Map<string, string>): string[] {
  const imports = text.matchAll(/^(?:import|export) (?!type )(?:([^'"]*?) from )?'(\.[^']+)';/gm);
  return [...imports].flatMap(([, names = '', path]) => {
    // One name without "type" makes the import count: {type A, b} is needed, {type A, type B} is
    // not.
    const areTypes = /^\{\s*type [^,]+(,\s*type [^,]+)*,?\s*\}$/.test(names);
    const target = posix.join(posix.dirname(file), path!);
    const endings = ['', '.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx'];
    return areTypes ? [] : endings.map((ending) => target + ending).filter((name) => files.has(name));
  });
}

test('no file needs itself by way of others', () => {
  const files = new Map(sources);
  const done = new Set<string>();
  const circles: string[] = [];
  const follow = (file: string, way: string[]) => {
    // Looked at before the early return, so that the circle is recorded: a needs b and b needs a
    // gives "a > b > a".
    if (way.includes(file)) circles.push([...way.slice(way.indexOf(file)), file].join(' > '));
    if (done.has(file) || way.includes(file)) return;
    needs(file, files.get(file)!, files).forEach((next) => follow(next, [...way, file]));
    done.add(file);
  };
  for (const file of files.keys()) follow(file, []);
  expect(circles).toEqual([]);
});
