/** The kit lays its ripple over the content; the opaque colours of our themes would hide the text while pressed. */
if (typeof document !== 'undefined') {
  const style = document.createElement('style');
  style.textContent = '[data-paper-ripple]{z-index:-1}';
  document.head.appendChild(style);
}
export {};
