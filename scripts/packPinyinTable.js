const TABLE = /pinyin-pro[\\/]dist[\\/]esm[\\/]data[\\/]dict1\.mjs$/;

/**
 * A Babel plugin that turns `['伶', '凌']` into `'伶凌'` in the pinyin table. The table only loops over these lists
 * with `for...of`, and in bytecode each of its 20,000 strings costs several times its one character.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    ArrayExpression(list, { filename }) {
      if (!TABLE.test(filename)) return;
      const { elements } = list.node;
      if (elements.every((item) => t.isStringLiteral(item) && [...item.value].length === 1)) {
        list.replaceWith(t.stringLiteral(elements.map(({ value }) => value).join('')));
      }
    },
  },
});
