const paper = require('react-native-paper/lib/mappings.json');

/** Where each part of the library lies; its own list forgets the themes, and one miss brings in everything. */
const themes = { path: 'lib/module/styles/themes/index' };
module.exports = {
  ...paper,
  mappings: { ...paper.mappings, MD2LightTheme: { ...themes, name: 'MD2LightTheme' } },
};
