const asText = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Stands for the pages of the web site that the client opens. */
export const sitePage = (path: string) => `<!doctype html>
<html lang="ar" dir="rtl"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>ترفيك</title>
<body style="font:18px system-ui;margin:0;background:#f5f7f9;color:#1f2933">
<main style="max-width:36rem;margin:15vh auto;padding:2rem;background:#fff;border-radius:1rem">
<h1 style="font-size:1.4rem">ترفيك</h1>
<p>هذه الصفحة من موقع الويب، ولا يعرضها الخادم المحلي.</p>
<p dir="ltr" style="color:#616e7c">${asText(`/${path}`)}</p></main></body></html>`;
