/*
 * Renders one small document inside the app's providers and follows it from source to screen, then
 * from a pressed link to the address that is opened.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { links } from '@/platform/links';
import { authentication } from '@/store/authentication';
import { partners } from '@/store/partners';
import { user } from '@/store/user';
import { SUPPORT_EMAIL } from '@/util/domain/links';
import { StyledMarkdown } from './StyledMarkdown';

/**
 * Holds a bare ampersand, HTML that must stay visible and a decimal reference that must become a
 * sign.
 */
const text = `# Terms

Mail & write <b>to</b> [the support](tvxhelp://mail) &#169;

| Fee | Due |
| --- | --- |
| None | **Never** |
`;

test('draws a document, and its links reach the support', async () => {
  // Both calls are replaced, so nothing leaves the test.
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  await renderInApp(<StyledMarkdown>{text}</StyledMarkdown>, [authentication, partners, user]);

  expect(screen.getByRole('header')).toHaveTextContent('Terms');
  expect(screen.getByText(/Mail & write <b>to<\/b>/)).toHaveTextContent(/©$/);
  expect(screen.getByText('Never')).toBeTruthy();
  fireEvent.press(screen.getByRole('link'));
  // Promises may have to settle between the press and the opening.
  await waitFor(() => expect(open).toHaveBeenCalledWith(`mailto:${SUPPORT_EMAIL}`));
});
