export function showAlert(title: string, message: string) {
  alert(`${title}\n${message}`);
}
