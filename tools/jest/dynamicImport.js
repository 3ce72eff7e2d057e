/** Jest runs everything as CommonJS, where code loaded at need would not load at all. */
module.exports = ({ template }) => ({
  visitor: {
    Import({ parentPath }) {
      const load = template.expression('Promise.resolve().then(() => require(PATH))');
      parentPath.replaceWith(load({ PATH: parentPath.node.arguments[0] }));
    },
  },
});
