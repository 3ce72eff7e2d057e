/*
 * Three lint rules for the project: how a module is named in an import, test instead of it, and
 * type instead of interface. The first works out the wanted spelling from the place of the
 * importing file and of its target, and stays silent for files outside src. The first two carry
 * their own fixes, while the third borrows its check from typescript-eslint and only narrows where
 * it applies.
 */
import path from 'node:path';
import tseslint from 'typescript-eslint';

const source = path.resolve(import.meta.dirname, '../../src');
/**
 * The separator keeps a sibling such as src2 from counting as below src.
 */
const isBelow = (folder, file) => file.startsWith(folder + path.sep);

/** `./` for the own folder and below, `@/` for the rest of src. */
const imports = {
  meta: { type: 'suggestion', fixable: 'code', messages: { spelling: "Import this as '{{wanted}}'." } },
  create(context) {
    const folder = path.dirname(context.filename);
    if (folder !== source && !isBelow(source, folder)) return {};

    const check = node => {
      const given = node?.value;
      if (typeof given !== 'string' || !/^(\.|@\/)/.test(given)) return;
      const target = given.startsWith('@/') ? path.join(source, given.slice(2)) : path.resolve(folder, given);
      if (!isBelow(source, target) || given === '.') return;
      const own = isBelow(folder, target);
      // In src/store/core, '../loads' becomes '@/store/loads' and '@/store/core/types' becomes
      // './types'.
      const wanted = (own ? './' : '@/') + path.relative(own ? folder : source, target).replaceAll('\\', '/');
      // Modules that are only declared have their one name.
      if (given === wanted || node.parent.type === 'TSModuleDeclaration') return;
      context.report({
        node,
        messageId: 'spelling',
        data: { wanted },
        fix: fixer => fixer.replaceText(node, `'${wanted}'`),
      });
    };
    return {
      ImportDeclaration: ({ source }) => check(source),
      // An export without a from has a null source, which check passes over.
      ExportNamedDeclaration: ({ source }) => check(source),
      ExportAllDeclaration: ({ source }) => check(source),
      ImportExpression: ({ source }) => check(source),
      "CallExpression[callee.object.name='jest'][callee.property.name=/ock|Actual/]": call =>
        check(call.arguments[0]),
    };
  },
};

/** `test`, not `it`. */
const tests = {
  meta: { type: 'suggestion', fixable: 'code', messages: { spelling: "Write 'test'." } },
  create: context => ({
    "CallExpression > Identifier.callee[name='it'], CallExpression > MemberExpression.callee > Identifier.object[name='it']":
      node => context.report({ node, messageId: 'spelling', fix: fixer => fixer.replaceText(node, 'test') }),
  }),
};

const typeDefinitions = tseslint.plugin.rules['consistent-type-definitions'];

/** `type`, not `interface`; except for a record that is declared empty and filled by others, which only an interface can be. */
const types = {
  ...typeDefinitions,
  defaultOptions: ['type'],
  create(context) {
    const { TSInterfaceDeclaration: check } = typeDefinitions.create(context);
    // Interfaces standing directly in a module block, as in declare module, are left alone too.
    return { ':not(TSModuleBlock) > TSInterfaceDeclaration[body.body.length>0]': check };
  },
};

export default { rules: { imports, tests, types } };
