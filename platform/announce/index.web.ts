const READ = 1000;

// It must be there before its first text, or that one is not read.
const region = document.createElement('div');
region.ariaLive = 'polite';
region.style.cssText = 'position:absolute;top:0;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
document.body.append(region);

export function announce(text: string) {
  const line = document.createElement('p');
  line.textContent = text;
  // A new element is read, the same text in the old one is not.
  region.replaceChildren(line);
  // Whoever reads on to the end of the page has heard it already.
  setTimeout(() => line.remove(), READ);
}

/** Nothing to do: a browser's reader follows the order of the page. */
export function readNext(_view: unknown) {}
