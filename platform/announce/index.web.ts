const REMOVE_AFTER = 1000;

// The live region must be in the page before its first text. Otherwise screen readers skip that text.
const region = document.createElement('div');
region.ariaLive = 'polite';
region.style.cssText = 'position:absolute;top:0;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
document.body.append(region);

export function announceForAccessibility(text: string) {
  const paragraph = document.createElement('p');
  paragraph.textContent = text;
  // Always add a new element: screen readers don't repeat a text that is set again in the same element.
  region.replaceChildren(paragraph);
  // Remove the text again. Otherwise, screen readers would read it a second time at the end of the page.
  setTimeout(() => paragraph.remove(), REMOVE_AFTER);
}

/** Does nothing: in a browser, screen readers follow the order of the page. */
export function moveScreenReaderFocus(_view: unknown) {}
