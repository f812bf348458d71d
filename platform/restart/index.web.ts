export function restartApp() {
  location.reload();
}
