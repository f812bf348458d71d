export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const renderHtmlPage = (body: string, language = 'ar') => `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>ترفيك</title>${body}</html>`;

/** Renders an HTML page with a title and content in the middle. */
export const renderSimplePage = (title: string, content: string, language?: string) =>
  renderHtmlPage(
    `<body style="font:18px system-ui;margin:0;background:#f5f7f9;color:#1f2933">
<main style="max-width:36rem;margin:15vh auto;padding:2rem;background:#fff;border-radius:1rem">
<h1 style="font-size:1.4rem">${title}</h1>
${content}</main></body>`,
    language,
  );

const rooms = ['living', 'majlis', 'kitchen', 'bedroom', 'bathroom'];

// Renders a simulated virtual tour: photos of the rooms, to be swiped.
const renderTourPage = (id: number) =>
  renderHtmlPage(`<style>body{margin:0;background:#111}main{display:flex;height:100vh;overflow-x:auto;scroll-snap-type:x mandatory}
img{height:100vh;min-width:100vw;object-fit:cover;scroll-snap-align:center}</style>
<main>${rooms.map((room, index) => `<img alt="" src="/images/webp/original/props/${room}-${((id + index * 7) % 40) + 1}.jpg">`).join('')}</main>`);

/** Renders the simulated document viewer. Returns undefined for documents from other servers. */
export const renderDocumentViewer = (address: string, origin: string) =>
  address.startsWith(`${origin}/`)
    ? renderHtmlPage(`<style>body{margin:0;height:100vh;display:flex;flex-direction:column;font:16px system-ui}
p{margin:0;padding:.5rem 1rem;background:#333f4f;color:#fff}iframe{border:0;flex:1}</style>
<p dir="ltr">${escapeHtml(address.replace(/^.*\//, ''))}</p>
<iframe title="PDF" src="${escapeHtml(address)}"></iframe>`)
    : undefined;

/** Renders a placeholder for the website's pages that the client opens. */
export function renderWebsitePlaceholder(path: string) {
  const tour = /^tours\/(\d+)$/.exec(path);
  if (tour) return renderTourPage(Number(tour[1]));
  return renderSimplePage(
    'ترفيك · Tarvik',
    `<p>هذه الصفحة من موقع الويب، ولا يعرضها الخادم المحلي.</p>
<p lang="en" dir="ltr">This page belongs to the website. The local server doesn't show it.</p>
<p dir="ltr" style="color:#616e7c">${escapeHtml(`/${path}`)}</p>`,
  );
}
