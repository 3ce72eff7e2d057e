/*
 * Turns the inline tokens of marked into nested Text elements and plain strings. InlineMarkdown
 * gives each token to Inline, which calls InlineMarkdown again for tokens that hold others, so
 * bold words inside a link keep both looks.
 */
import type { MarkedToken, Token } from 'marked';
import { Text } from '@/component/ui/text/Text';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { useMarkdownLink } from './useMarkdownLink';

const entities: Partial<Record<string, string>> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: '\u00a0' };

/**
 * One pass over decimal references and the names in the table: "&#169;" becomes ©, while "&copy;"
 * and hexadecimal forms stay as written. Six digits at most keep the number below the highest code
 * point, beyond which fromCodePoint throws.
 */
const withoutEntities = (text: string) =>
  text.replace(/&(?:#(\d{1,6})|(\w+));/g, (entity, code: string | undefined, name: string) =>
    code ? String.fromCodePoint(Number(code)) : (entities[name] ?? entity),
  );

const Link = ({ href, tokens }: { href: string; tokens: Token[] }) => {
  const color = getColor(useTheme(), ColorGroup.MAIN_ORANGE);
  const open = useMarkdownLink();
  return (
    <Text accessibilityRole="link" onPress={() => open(href)} style={{ color }}>
      <InlineMarkdown tokens={tokens} />
    </Text>
  );
};

const Inline = ({ token }: { token: MarkedToken }) => {
  switch (token.type) {
    case 'strong':
    case 'em':
      return (
        <Text style={{ fontFamily: token.type === 'em' ? FontFamily.Italic : FontFamily.Bold }}>
          <InlineMarkdown tokens={token.tokens} />
        </Text>
      );
    case 'link':
      return <Link href={token.href} tokens={token.tokens} />;
    case 'br':
      return '\n';
    case 'text':
      // Text with tokens of its own has to go down a level, or its markup would show. A line break
      // in the source counts as a space.
      return token.tokens ? (
        <InlineMarkdown tokens={token.tokens} />
      ) : (
        withoutEntities(token.text.replace(/\n/g, ' '))
      );
    // Entities are not decoded here, unlike in plain text.
    case 'codespan':
    case 'escape':
      return token.text;
    default:
      return token.raw;
  }
};

/** What stands inside of a line. */
export const InlineMarkdown = ({ tokens }: { tokens: Token[] }) =>
  // Without extensions, the lexer gives only tokens of its own.
  (tokens as MarkedToken[]).map((token, index) => <Inline key={index} token={token} />);
