/*
 * Parses Markdown with the lexer of marked and draws the block tokens as native views.
 * StyledMarkdown gives the tokens of each text to Blocks, which picks an element for each through
 * Block; lists and quotes hand their content back to Blocks, so they nest to any depth. Whatever
 * stands inside a line goes to InlineMarkdown.
 */
import { lexer, type MarkedToken, type Token, type Tokens } from 'marked';
import { useMemo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { HeaderBold, TextContent, TextContentBold } from '@/component/ui/text/texts';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { useDarkMode } from '@/component/ui/theme/useTheme';
import { InlineMarkdown } from './InlineMarkdown';

/**
 * Numbers go on from the list's own start: a list that begins with 3 shows "3." and "4.". Items
 * hold blocks rather than plain lines, so a list may stand inside another.
 */
const List = ({ list: { items, ordered, start } }: { list: Tokens.List }) => (
  <View style={styles.block}>
    {items.map((item, index) => (
      <View key={index} style={styles.item}>
        <TextContent color={ColorGroup.SUBTEXT_GRAY} style={styles.marker}>
          {ordered ? `${(start || 1) + index}.` : '•'}
        </TextContent>
        <View style={styles.filling}>
          <Blocks tokens={item.tokens} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * The frame draws the top and left lines and each cell its right and bottom ones, so neighbours
 * share a single line instead of doubling it.
 */
const Table = ({ table: { header, rows } }: { table: Tokens.Table }) => {
  const borderColor = useDarkMode() ? Color.GRAY_STEEL : Color.BLACK;
  return (
    <View style={[styles.block, styles.table, { borderColor }]}>
      {[header, ...rows].map((row, index) => (
        <View key={index} style={styles.item}>
          {row.map((cell, column) => {
            // The header is simply the first row; the flag on its cells is what makes them bold.
            const CellText = cell.header ? TextContentBold : TextContent;
            return (
              <CellText key={column} style={[styles.cell, { borderColor }]}>
                <InlineMarkdown tokens={cell.tokens} />
              </CellText>
            );
          })}
        </View>
      ))}
    </View>
  );
};

const Block = ({ token }: { token: MarkedToken }) => {
  switch (token.type) {
    case 'heading': {
      // Depths 2 to 6 look alike, but every depth is announced as a header.
      const Heading = token.depth === 1 ? HeaderBold : TextContentBold;
      return (
        <Heading accessible accessibilityRole="header" style={styles.block}>
          <InlineMarkdown tokens={token.tokens} />
        </Heading>
      );
    }
    case 'list':
      return <List list={token} />;
    case 'table':
      return <Table table={token} />;
    case 'hr':
      return <ColoredView backgroundColor={ColorGroup.SUBTEXT_GRAY} style={styles.rule} />;
    case 'blockquote':
      return (
        <View style={styles.quote}>
          <Blocks tokens={token.tokens} />
        </View>
      );
    // Blank lines and link definitions have nothing to show: the lexer has already put the defined
    // addresses into the links.
    case 'space':
    case 'def':
      return null;
    case 'paragraph':
      return (
        <TextContent style={styles.block}>
          <InlineMarkdown tokens={token.tokens} />
        </TextContent>
      );
    // The text is drawn directly and not as inline tokens, so Markdown signs inside code stay
    // visible.
    case 'code':
      return <TextContent style={styles.block}>{token.text}</TextContent>;
    // The text of tight list items comes this way too and so gets no block margin, which keeps the
    // lines of a list close together.
    default:
      // Whatever else there is, HTML included, is shown as it was written.
      return (
        <TextContent>
          <InlineMarkdown tokens={[token]} />
        </TextContent>
      );
  }
};

/**
 * The position is enough as a key, since the blocks keep no state and a text's tokens stay in
 * order.
 */
const Blocks = ({ tokens }: { tokens: Token[] }) =>
  (tokens as MarkedToken[]).map((token, index) => <Block key={index} token={token} />);

type Props = ViewProps & { children: string | readonly string[] };

/** Help and legal texts in the look of the app; several texts stand one below the other. */
export const StyledMarkdown = ({ children, style, ...rest }: Props) => {
  // Each text is parsed on its own, so an open list or a link definition in one cannot reach into
  // the next. Parsing repeats when children is a new value; an array written inline by the caller
  // is new on each render.
  const texts = useMemo(() => [children].flat().map(text => lexer(text)), [children]);
  return (
    <View {...rest} style={[styles.text, style]}>
      {texts.map((tokens, index) => (
        <View key={index}>
          <Blocks tokens={tokens} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  text: { marginHorizontal: Spacing.ScreenSide },
  block: { marginVertical: Spacing.InterElementVertical },
  item: { flexDirection: 'row' },
  marker: { minWidth: 24, marginRight: Spacing.InterElementHorizontalSmall },
  filling: { flex: 1 },
  table: { borderTopWidth: 1, borderLeftWidth: 1 },
  cell: { flex: 1, padding: Spacing.InterElementHorizontal, borderRightWidth: 1, borderBottomWidth: 1 },
  rule: { height: 1, marginVertical: Spacing.InterSection },
  quote: { paddingLeft: Spacing.InterSection },
});
