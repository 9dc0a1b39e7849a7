// Writes into docs/the-host.md what the code says of the host: versions, native libraries, modules and events.
// With --check it only says whether the page is as new as the code.
import {existsSync, readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {chdir} from 'node:process';
import {fileURLToPath} from 'node:url';
import ts from 'typescript';

// All paths below are relative to the project's root, so the script works from any folder.
chdir(fileURLToPath(new URL('..', import.meta.url)));
const page = 'docs/the-host.md';
const host = 'src/host';

const {dependencies} = JSON.parse(readFileSync('package.json', 'utf8'));

function versions() {
  const names = {'react-native': 'React Native', react: 'React', expo: 'Expo'};
  return Object.entries(names).map(([name, title]) => `- ${title} ${dependencies[name]}`).join('\n');
}

/** Those that bring code for Android or iOS. */
function libraries() {
  // Looks only at the top folder of each package, which must be installed. React Native is left
  // out because the versions name it already.
  const isNative = (name) => {
    const files = readdirSync(join('node_modules', name));
    return name !== 'react-native' && files.some((file) => file === 'expo-module.config.json' || file.endsWith('.podspec'));
  };
  const rows = Object.entries(dependencies).filter(([name]) => isNative(name));
  return ['| library | version |', '| --- | --- |', ...rows.map(([name, version]) => `| \`${name}\` | ${version} |`)].join('\n');
}

/**
 * Each file is parsed once, so a type is the same node however it is reached. The set in typesIn
 * relies on that: otherwise types that name each other across files would never end.
 */
const sources = new Map();
function read(file) {
  // The last argument links nodes to their parents, which the search for a module's comment
  // climbs.
  if (!sources.has(file)) sources.set(file, ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true));
  return sources.get(file);
}

const commentOf = (node) =>
  ts.getJSDocCommentsAndTags(node).map(({comment}) => ts.getTextOfJSDocComment(comment) ?? '').join(' ').replace(/\s*\n\s*/g, ' ');

/** Its text with its comments, at the left edge. */
function textOf(node) {
  // The full text includes the comments above the node; the blank line before them goes.
  const text = node.getFullText().replace(/^\s*\n/, '').trimEnd();
  const edge = /^ */.exec(text)[0];
  return text.split('\n').map((line) => line.replace(edge, '')).join('\n').replace(/^export /m, '');
}

/** The declaration of a type of ours, here or where it comes from. */
function findType(name, source) {
  for (const statement of source.statements) {
    if ((ts.isInterfaceDeclaration(statement) || ts.isTypeAliasDeclaration(statement) || ts.isEnumDeclaration(statement)) && statement.name.text === name) return statement;
    const names = ts.isImportDeclaration(statement) && statement.importClause?.namedBindings;
    if (!names || !ts.isNamedImports(names) || !names.elements.some((element) => element.name.text === name)) continue;
    // For a package this path, such as src/host/react-native.ts, leads to no file, so its types
    // stay out of the page.
    const file = `${join(dirname(source.fileName), statement.moduleSpecifier.text)}.ts`;
    return existsSync(file) ? findType(name, read(file)) : undefined;
  }
  return undefined;
}

/** Every type of ours that is named below a node, each before the types that it names itself. */
function typesIn(node, found = new Set()) {
  const visit = (each) => {
    // The second form is what stands after extends. Names with a dot, such as A.B, are passed
    // over.
    const reference = ts.isTypeReferenceNode(each) ? each.typeName : ts.isExpressionWithTypeArguments(each) ? each.expression : undefined;
    const type = reference && ts.isIdentifier(reference) && findType(reference.text, node.getSourceFile());
    // The type is added before its own names are followed, so one that names itself ends there. If
    // A names B and B names C, the order is A, B, C.
    if (type && !found.has(type)) typesIn(type, found.add(type));
    ts.forEachChild(each, visit);
  };
  visit(node);
  return found;
}

/** Each `hostModule<{its operations}>('its name')`. */
function modules() {
  const found = [];
  for (const file of readdirSync(host).filter((name) => name.endsWith('.ts') && !name.endsWith('.web.ts'))) {
    const visit = (node) => {
      if (ts.isCallExpression(node) && node.expression.getText() === 'hostModule') {
        const [operations] = node.typeArguments;
        // Climbs from the call through the declaration and its list to the statement that carries
        // the comment, so the call must be the direct value of a const.
        found.push({name: node.arguments[0].text, comment: commentOf(node.parent.parent.parent), operations});
      }
      ts.forEachChild(node, visit);
    };
    visit(read(join(host, file)));
  }
  return found
    .sort((a, b) => a.name.localeCompare(b.name))
    .map(({name, comment, operations}) => {
      // Throws before anything is written, so the page stays as it was.
      if (!comment.includes('Without it')) throw new Error(`The comment of ${name} doesn't say what the app does without it`);
      const types = [...typesIn(operations)].map(textOf);
      return `### ${name}\n\n${comment}\n\n\`\`\`ts\n${[operations.members.map(textOf).join('\n'), ...types].join('\n\n')}\n\`\`\``;
    })
    .join('\n\n');
}

/** What an event can carry, in a row of the table. */
const carried = {void: '', string: 'text', 'string | undefined': 'text or nothing', unknown: 'record'};

/**
 * Events of the host stand directly in HostEvents; those in ModuleEvents lie one level deeper,
 * under their module's name. A new type of event needs an entry in carried first.
 */
function events() {
  const membersOf = (name) => findType(name, read(join(host, 'events.ts'))).members;
  const row = (event, sender) => `| \`${event.name.text}\` | ${sender} | ${carried[event.type.getText()]} | ${commentOf(event)} |`;
  const rows = membersOf('HostEvents').map((event) => row(event, ''));
  const moduleRows = membersOf('ModuleEvents').flatMap(({name, type}) => type.members.map((event) => row(event, `\`${name.text}\``)));
  return ['| event | by the module | carries | when |', '| --- | --- | --- | --- |', ...rows, ...moduleRows].join('\n');
}

const parts = {versions, libraries, modules, events};
const written = readFileSync(page, 'utf8');
/**
 * Replaces what lies between a marker that names a part and the next end marker, and keeps all
 * other text. The name must be a key of parts, and an empty block needs a blank line between its
 * markers to match.
 */
const current = written.replace(/(<!-- (\w+): .*-->\n)[^]*?(\n<!-- end -->)/g, (_, start, part, end) => `${start}\n${parts[part]()}\n${end}`);
// With --check nothing is written, and a difference sets the exit code that makes the check fail.
if (!process.argv.includes('--check')) writeFileSync(page, current);
else if (current !== written) {
  console.log(`${page} is older than the code: npm run host-page`);
  process.exitCode = 1;
}
