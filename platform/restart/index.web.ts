/** Without the link that started the page: its screen may be why a restart was needed. */
export function restartApp() {
  location.replace(location.pathname);
}
