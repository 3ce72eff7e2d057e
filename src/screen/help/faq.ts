/*
 * Pairs the answers with their questions by position and makes a Markdown page of each, headed by
 * the question.
 */
import { T, t, type TextKey } from '@/i18n/t';
import { faqAnswers } from './faqAnswers';

const questions: Record<string, TextKey> = T.moreScreen.help.faq;

/** The questions with their answers. */
export const markdown = faqAnswers.map((answer, index) => {
  // Answer 0 takes `question1`. The cast hides a missing key from the compiler.
  const title = t(questions[`question${index + 1}`] as TextKey);
  return { title, text: `# ${title}\n\n${answer}` };
});
