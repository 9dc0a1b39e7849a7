// Writes src/utils/request/numberFields.ts: the fields of the school's answers that hold numbers, as the services type them.
import {readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {relative} from 'node:path';
import ts from 'typescript';

const target = 'src/utils/request/numberFields.ts';
/** Numbers in some answers, words or dates in others: what reads as a number is one. */
const eitherWay = new Set(['type', 'status', 'time', 'showTime']);
/** The ids of live rooms go on to the host as the school writes them. */
const asWritten = new Set(['liveId', 'recordId']);

const files = readdirSync('src/services').filter((name) => /^[^.]+\.ts$/.test(name)).map((name) => `src/services/${name}`);
const program = ts.createProgram(files, {...ts.parseConfigFileTextToJson('', readFileSync('tsconfig.json', 'utf8')).config, strict: true, types: []});
const checker = program.getTypeChecker();

/** By name: the first place where a number stands, and the first that has room for nothing but a text. */
const fields = new Map();
const seen = new Set();
/** The requests whose answer is a number itself: it has no name by which the client could know it. */
const nameless = [];

/** The entries of a list are like the field that holds it. */
const entryOf = (type) => (checker.isArrayType(type) ? checker.getTypeArguments(type)[0] : type);
const holds = (type, flag) => (type.isUnion() ? type.types : [type]).some(({flags}) => flags & flag);

function placeOf(node) {
  const file = node.getSourceFile();
  return `${relative('.', file.fileName)}:${file.getLineAndCharacterOfPosition(node.getStart()).line + 1}`;
}

function readField(field) {
  const node = field.declarations?.[0];
  // A price stands as the school writes it, too.
  if (!node || asWritten.has(field.name) || /price/i.test(field.name) || node.type?.getText() === 'Amount') return;
  const type = entryOf(checker.getNonNullableType(checker.getTypeOfSymbol(field)));
  const kind = holds(type, ts.TypeFlags.NumberLike) ? 'number' : holds(type, ts.TypeFlags.StringLike) && 'text';
  if (kind) fields.set(field.name, {[kind]: placeOf(node), ...fields.get(field.name)});
  readAnswer(type);
}

function readAnswer(type) {
  if (seen.has(type)) return;
  seen.add(type);
  if (type.isUnionOrIntersection()) type.types.forEach(readAnswer);
  else if (checker.isArrayType(type)) checker.getTypeArguments(type).forEach(readAnswer);
  else if (type.flags & ts.TypeFlags.Object) checker.getPropertiesOfType(type).forEach(readField);
}

/** An answer is the first type that a request names: `get<Answer, Params>(…)`. */
function visit(node) {
  if (ts.isCallExpression(node) && node.typeArguments) {
    const answer = checker.getTypeFromTypeNode(node.typeArguments[0]);
    const type = entryOf(answer);
    if (holds(type, ts.TypeFlags.NumberLike) && !holds(type, ts.TypeFlags.StringLike)) nameless.push(placeOf(node));
    readAnswer(answer);
  }
  ts.forEachChild(node, visit);
}
files.forEach((file) => visit(program.getSourceFile(file)));

const complain = (text) => {
  console.error(text);
  process.exit(1);
};
if (nameless.length) {
  complain(`${nameless.join('\n')}\nSuch a number may arrive as a text. Ask for it by getNumber or postNumber; the rows of a list are \`number | string\`.`);
}
const mixed = [...fields].filter(([name, {number, text}]) => number && text && !eitherWay.has(name));
if (mixed.length) {
  const places = mixed.map(([name, {number, text}]) => `"${name}" is a number in ${number} and a text in ${text}`);
  complain(`${places.join('\n')}\nType it alike. If the school really sends both, name it at the top of scripts/numberFields.mjs.`);
}

const names = [...fields].filter(([, {number}]) => number).map(([name]) => name).sort();
const written = `/** Written by \`npm run number-fields\` from the types of the services. */
export const numberFields = new Set([
${names.map((name) => `  '${name}',`).join('\n')}
]);
`;
if (!process.argv.includes('--check')) writeFileSync(target, written);
else if (readFileSync(target, 'utf8') !== written) complain('The services have other numbers now. Run: npm run number-fields');
