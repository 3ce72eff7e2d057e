/**
 * Props shared by the native and the web HtmlMessage.
 */
export type HtmlMessageProps = { content: string; title: string };
