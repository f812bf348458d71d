/**
 * Reloads the page without the query and hash of its URL. They may contain a link to the screen that has just
 * crashed. Don't navigate instead of reloading: the browser could show a cached page, which may refer to
 * files that no longer exist.
 */
export function restartApp() {
  // After a press, `platform/back` adds a history entry for the browser's back button. Wait for this entry,
  // so that `replaceState` replaces it. Otherwise the entry would stay in the history after the reload.
  setTimeout(() => {
    history.replaceState(null, '', location.pathname);
    location.reload();
  });
}
