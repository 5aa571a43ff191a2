// Finds code that works in a browser and fails on a phone (Hermes, native views, the UI thread).
const ts = require('typescript');

/** Built-ins that the type libraries declare and Hermes lacks. */
const MISSING_NAMES = new Set(['toSorted', 'groupBy', 'fromAsync']);
const MISSING_LIBRARIES = /lib\.es(next|2025)\.iterator\.d\.ts$/;
const BROWSER_GLOBALS = new Set(
  'crypto document history indexedDB localStorage location sessionStorage window DOMParser'.split(
    ' ',
  ),
);

/** Functions whose callbacks the Babel plugin turns into worklets. */
const TAKES_WORKLETS =
  /^(useAnimated(Style|Props|Reaction|ScrollHandler)|useDerivedValue|useFrameCallback|with(Timing|Spring|Decay|Repeat)|scheduleOnUI|runOnUI)$/;
const GESTURE_CALLBACK = /^on(Begin|Start|Update|Change|End|Finalize|Touches\w+)$/;

const isFunction = (node) =>
  ts.isArrowFunction(node) ||
  ts.isFunctionExpression(node) ||
  ts.isFunctionDeclaration(node) ||
  ts.isMethodDeclaration(node);

const isJsxChild = (node) =>
  ts.isJsxExpression(node) && !!node.expression && !ts.isJsxAttribute(node.parent);

const contains = (outer, node) => !!ts.findAncestor(node, (ancestor) => ancestor === outer);

function isGestureCallback(call) {
  if (!ts.isPropertyAccessExpression(call.expression)) return false;
  if (!GESTURE_CALLBACK.test(call.expression.name.text)) return false;
  let chain = call;
  while (ts.isPropertyAccessExpression(chain.parent)) chain = chain.parent.parent;
  return /^Gesture\./.test(chain.getText()) && !/\.runOnJS\(true\)/.test(chain.getText());
}

function isWorklet(node) {
  if (!isFunction(node)) return false;
  if (/^['"]worklet['"]/.test(node.body?.statements?.[0]?.getText() ?? '')) return true;
  // An argument, or a member of one: useAnimatedScrollHandler({ onScroll() {} }).
  let argument = ts.isPropertyAssignment(node.parent) ? node.parent : node;
  if (ts.isObjectLiteralExpression(argument.parent)) argument = argument.parent;
  const call = argument.parent;
  return (
    ts.isCallExpression(call) &&
    (TAKES_WORKLETS.test(call.expression.getText()) || isGestureCallback(call))
  );
}

/** The faults of the given source files, as `{ file, line, message }`. */
function findPhoneFaults(program, files) {
  const checker = program.getTypeChecker();
  const faults = [];

  function report(node, message) {
    const source = node.getSourceFile();
    const line = source.getLineAndCharacterOfPosition(node.getStart()).line + 1;
    faults.push({ file: source.fileName, line, message });
  }

  function declarationOf(node) {
    const symbol = checker.getSymbolAtLocation(node);
    const isAlias = symbol && symbol.flags & ts.SymbolFlags.Alias;
    return (isAlias ? checker.getAliasedSymbol(symbol) : symbol)?.declarations?.[0];
  }

  /** The function of our own that a name refers to, where the source shows it. */
  function ownFunction(name) {
    const declaration = declarationOf(name);
    if (!declaration || declaration.getSourceFile().isDeclarationFile) return undefined;
    let value = declaration.initializer ?? declaration;
    if (ts.isCallExpression(value) && value.expression.getText() === 'useCallback') {
      value = value.arguments[0];
    }
    return isFunction(value) && !ts.isBindingElement(declaration) ? value : undefined;
  }

  function checkBuiltIn(name) {
    const isMember = ts.isPropertyAccessExpression(name.parent) && name.parent.name === name;
    if (!isMember && !BROWSER_GLOBALS.has(name.text)) return;
    const library = declarationOf(name)?.getSourceFile();
    if (!library || !program.isSourceFileDefaultLibrary(library)) return;
    if (!isMember || MISSING_NAMES.has(name.text) || MISSING_LIBRARIES.test(library.fileName)) {
      report(name, `Phones have no "${name.text}".`);
    }
  }

  function checkJsxChild(expression) {
    if (ts.isParenthesizedExpression(expression)) return checkJsxChild(expression.expression);
    if (ts.isConditionalExpression(expression)) {
      return [expression.whenTrue, expression.whenFalse].forEach(checkJsxChild);
    }
    if (expression.operatorToken?.kind !== ts.SyntaxKind.AmpersandAmpersandToken) return;
    const type = checker.getTypeAtLocation(expression.left);
    const canBeZero = (part) => part.flags & ts.TypeFlags.Number || part.value === 0;
    if ((type.isUnion() ? type.types : [type]).some(canBeZero)) {
      report(expression, 'A number before && renders a bare 0, which throws outside a Text.');
    }
  }

  function checkColor(text) {
    if (text.text !== 'transparent') return;
    const style = ts.findAncestor(text, ts.isPropertyAssignment);
    if (/^(color|textShadowColor)$/.test(style?.name.getText())) {
      report(
        text,
        'Android takes "transparent" for no colour, and uses an inherited or a black one: use clearText.',
      );
    }
  }

  function checkWorkletCall(call, worklet) {
    const callee = ownFunction(call.expression);
    if (callee && !isWorklet(callee) && !contains(worklet, callee)) {
      report(call, `A worklet calls "${call.expression.getText()}", which is not a worklet.`);
    }
    if (!/^(scheduleOnRN|runOnJS)$/.test(call.expression.getText())) return;
    const [first] = call.arguments;
    const target = isFunction(first) ? first : ownFunction(first);
    if (target && contains(worklet, target)) {
      report(call, 'scheduleOnRN needs a function that was created outside the worklet.');
    }
  }

  function visit(node, worklet) {
    if (ts.isIdentifier(node)) checkBuiltIn(node);
    else if (ts.isStringLiteral(node)) checkColor(node);
    else if (isJsxChild(node)) checkJsxChild(node.expression);
    else if (worklet && ts.isCallExpression(node)) checkWorkletCall(node, worklet);
    const inner = worklet ?? (isWorklet(node) ? node : undefined);
    ts.forEachChild(node, (child) => visit(child, inner));
  }

  for (const file of files) visit(program.getSourceFile(file));
  return faults;
}

module.exports = { findPhoneFaults };
