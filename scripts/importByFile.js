const fs = require('node:fs');
const path = require('node:path');

const modules = path.join(__dirname, '../node_modules');

/** The default export of `file`, if a package has that file. */
const defaultOf = (file, extension) =>
  fs.existsSync(path.join(modules, file + extension)) && { file, name: 'default' };

const ESCAPERS = ['encodeXML', 'escapeAttribute', 'escapeText'];

/** For each package, where an export of its index is defined. Any other import keeps going through the index. */
const PACKAGES = new Map([
  ['entities', (name) => ESCAPERS.includes(name) && { file: 'entities/lib/escape.js', name }],
  ['ramda', (name) => defaultOf(`ramda/src/${name}`, '.js')],
  [
    'react-native-svg',
    (name) =>
      defaultOf(`react-native-svg/src/elements/${name === 'default' ? 'Svg' : name}`, '.tsx'),
  ],
]);

/** A Babel plugin that imports past a package's index, which would bring the whole package into the bundle. */
module.exports = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(declaration) {
      const { source, specifiers, importKind } = declaration.node;
      const find = PACKAGES.get(source.value);
      if (!find || importKind === 'type' || !specifiers.length) return;
      if (specifiers.some((specifier) => t.isImportNamespaceSpecifier(specifier))) return;

      const homes = specifiers.map(({ imported }) => find(imported?.name ?? 'default'));
      if (!homes.every(Boolean)) return;
      const imports = homes.map(({ file, name }, index) => {
        const { local } = specifiers[index];
        const specifier =
          name === 'default'
            ? t.importDefaultSpecifier(local)
            : t.importSpecifier(local, t.identifier(name));
        return t.importDeclaration([specifier], t.stringLiteral(file));
      });
      for (const added of declaration.replaceWithMultiple(imports)) {
        added.scope.registerDeclaration(added);
      }
    },
  },
});
