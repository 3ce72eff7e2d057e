/**
 * The kit lays its ripple over the content in full colour, which would hide the text while it is pressed.
 * Behind the content and half transparent is how Android draws it.
 */
if (typeof document !== 'undefined') {
  const style = document.createElement('style');
  style.textContent = '[data-paper-ripple]{z-index:-1;opacity:.5}';
  document.head.appendChild(style);
}
export {};
