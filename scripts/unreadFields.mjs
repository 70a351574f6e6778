/*
 * Finds fields of the store that no other module reads, using the TypeScript compiler's own types.
 * It collects the field declarations from the return types of the exported reducers, walks every
 * app file and strikes out each field that is read elsewhere. What remains is compared with the
 * kept list, and a difference in either direction fails the run. The walk must be complete before
 * the remaining set is turned into names.
 */
import { basename } from 'node:path';
import ts from 'typescript';

import { root } from './lib/project.mjs';

/** The fields that stay although nothing reads them, by the module that declares them. */
const kept = {
  // Others rely on these names.
  createShelfSlice: 'lastUpdateTimestamp',
  credentialStorage: 'password username',
  loadingState: 'error isLoading isSending',
  onboarding: 'isMFAinProgress onBoardingSteps',
  roaming: 'isEuCountry isoCountryCode mockZone useMockedZone zone',
  securedLogin: 'status',
  userCredentials: 'email password',
  // The developer settings offer these, without an effect.
  developerSettings: `addPlanUsageError blockQMAUsers isAutoBillEnabled isBannerEnabled
    isExpandedTrayEnabled isInlineContentEnabled isLoggedIn isPreOnboardingTutorial
    selectedBalanceError selectedDashboardError silentLoginFail subtrayLoadingError systemError
    topUpError withMFA`,
  // The slice itself needs it.
  pimoConversations: 'requestId',
};

const { config } = ts.readConfigFile(`${root}/tsconfig.json`, ts.sys.readFile);
const { fileNames, options } = ts.parseJsonConfigFileContent(config, ts.sys, root);
/**
 * Tests do not count as the app, so a field that only a test reads is still reported.
 */
const isOfTheApp = (name) =>
  name.includes('/src/') && !/\/node_modules\/|\/testing\/|\.test\./.test(name);
const program = ts.createProgram(fileNames.filter(isOfTheApp), options);
const checker = program.getTypeChecker();
const files = program.getSourceFiles().filter(({ fileName }) => isOfTheApp(fileName));

/** The declarations of all fields that a reducer of `core/store/slices` gives. */
const fields = files
  .filter(({ fileName }) => fileName.includes('/store/slices/'))
  .flatMap((file) => checker.getExportsOfModule(checker.getSymbolAtLocation(file)))
  .filter(({ name }) => name.endsWith('Reducer'))
  .flatMap((reducer) => checker.getTypeOfSymbol(reducer).getCallSignatures())
  .flatMap((call) => call.getReturnType().getProperties())
  .flatMap(({ declarations = [] }) => declarations);

const unread = new Set(fields);
/**
 * A cheap filter by name, so that the type checker is asked only about nodes that could be a
 * field.
 */
const names = new Set(fields.map(({ name }) => name.text));

/**
 * Gives the symbol of the field that a node reads, or undefined. A plain assignment such as
 * state.zone = x is no read, whereas state.count += 1 is one, as its operator is not the simple
 * equals sign.
 */
function findRead(node) {
  const { parent } = node;
  if (ts.isPropertyAccessExpression(node) && names.has(node.name.text)) {
    const isSet = ts.isBinaryExpression(parent) && parent.left === node;
    const isWritten = isSet && parent.operatorToken.kind === ts.SyntaxKind.EqualsToken;
    return isWritten ? undefined : checker.getSymbolAtLocation(node.name);
  }
  if (ts.isBindingElement(node) && ts.isObjectBindingPattern(parent)) {
    // In { zone: z } the field is the property name; in { zone } there is only the name.
    const { text } = node.propertyName ?? node.name;
    return names.has(text) ? checker.getTypeAtLocation(parent).getProperty(text) : undefined;
  }
}

function visit(node) {
  // A read inside the declaring file does not count, so a slice that merely uses its own field
  // leaves it unread.
  for (const field of findRead(node)?.declarations ?? [])
    if (field.getSourceFile() !== node.getSourceFile()) unread.delete(field);
  ts.forEachChild(node, visit);
}

files.forEach(visit);

const nameOf = (field) => `${basename(field.getSourceFile().fileName, '.ts')}.${field.name.text}`;
const found = new Set([...unread].map(nameOf));
const known = new Set(
  Object.entries(kept).flatMap(([name, own]) =>
    own.split(/\s+/).map((field) => `${name}.${field}`),
  ),
);

/**
 * The second list keeps the exceptions honest: an entry must go once its field is read or removed.
 */
const lines = [
  ...[...found].filter((name) => !known.has(name)).map((name) => `${name}: nothing reads it`),
  ...[...known].filter((name) => !found.has(name)).map((name) => `${name}: is read, or gone`),
];
console.log(lines.join('\n') || 'Every field of the store is read, or kept for a reason.');
process.exitCode = lines.length ? 1 : 0;
