// Writes src/utils/request/numberFields.ts: the fields of the school's answers that hold numbers, as the services type them.
import {readdirSync, readFileSync, writeFileSync} from 'node:fs';
import ts from 'typescript';

const target = 'src/utils/request/numberFields.ts';
/** Kinds and states: some records name theirs by a word, which stays one. */
const words = new Set(['type', 'status', 'resourceType']);

const services = readdirSync('src/services').filter((name) => /^[^.]+\.ts$/.test(name)).map((name) => `src/services/${name}`);
// The student's own record is typed beside the shared state.
const files = [...services, 'src/models/app/types.ts'];
const program = ts.createProgram(files, {...ts.parseConfigFileTextToJson('', readFileSync('tsconfig.json', 'utf8')).config, strict: true, types: []});
const checker = program.getTypeChecker();

/** By name: whether a number may stand there, and whether some record has room for nothing but a text. */
const fields = new Map();
function visit(node) {
  if (ts.isPropertySignature(node) && node.type) {
    const type = checker.getTypeFromTypeNode(node.type);
    const kinds = (type.isUnion() ? type.types : [type]).map(({flags}) => flags);
    const holds = (flag) => kinds.some((kind) => kind & flag);
    const name = node.name.getText();
    const {isNumber = false, isText = false} = fields.get(name) ?? {};
    const isHere = holds(ts.TypeFlags.NumberLike);
    fields.set(name, {isNumber: isNumber || isHere, isText: isText || (holds(ts.TypeFlags.StringLike) && !isHere)});
  }
  ts.forEachChild(node, visit);
}
files.forEach((file) => visit(program.getSourceFile(file)));

// A price stands as the school writes it.
const isFit = (name, {isNumber, isText}) => isNumber && (!isText || words.has(name)) && !/price/i.test(name);
const names = [...fields].filter((field) => isFit(...field)).map(([name]) => name).sort();
const lines = names.join(' ').match(/.{1,110}(?= |$)/g).map((line) => `  ${line.trim()}`);
const text = `/** Written by \`npm run number-fields\` from the types of the services. */
export const numberFields = new Set(
  \`
${lines.join('\n')}
\`
    .trim()
    .split(/\\s+/),
);
`;
if (!process.argv.includes('--check')) writeFileSync(target, text);
else if (readFileSync(target, 'utf8') !== text) throw new Error('The services have other numbers now: npm run number-fields');
