export function formatPhoneDisplay(phone: string | number) {
  const characters = [...String(phone)];
  const pattern = characters.length < 10 ? '0### ### ###' : '0### ### ## ##';
  return pattern.replace(/#/g, () => characters.shift() ?? '');
}

export const extractVerificationNumber = (text: string) => text.match(/\d+/)?.[0];
