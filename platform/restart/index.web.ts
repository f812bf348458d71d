/**
 * Without the link that started the page: its screen may be why a restart was needed. Only a reload asks
 * the host for the page itself: a stored one may name files that are gone.
 */
export function restartApp() {
  // The press that asks for it first lays a spare entry for the way back: laid later, it would lie unused
  // in the next page.
  setTimeout(() => {
    history.replaceState(null, '', location.pathname);
    location.reload();
  });
}
