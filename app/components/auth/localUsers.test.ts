import { getFromStorage, setInStorage } from '@/app/core/storage';
import { credentials } from '@/platform/credentials';
import {
  removeUserAfterDelete,
  savedUsersKey,
  setUserNameAfterRegister,
  updateUserPhone,
} from './localUsers';

const mockPasswords = new Map<string, string>();
jest.mock('@/platform/credentials', () => ({
  credentials: {
    save: jest.fn(async (phone: string, password: string) => void mockPasswords.set(phone, password)),
    read: async (phone: string) => mockPasswords.get(phone) ?? null,
    remove: async (phone: string) => void mockPasswords.delete(phone),
  },
}));

const sara = { name: 'Sara', phone: 500000001, img: null };
const omar = { name: 'Omar', phone: 500000002, img: 'omar.jpg' };

beforeEach(async () => {
  mockPasswords.clear();
  mockPasswords.set('500000001', 'secret');
  await setInStorage(savedUsersKey, [sara, omar]);
});

test('a changed phone number keeps its password, and a failed change keeps the old number', async () => {
  jest.mocked(credentials.save).mockRejectedValueOnce(new Error('locked'));
  await expect(updateUserPhone(sara.phone, '0500000009')).rejects.toThrow('locked');
  expect([...mockPasswords]).toEqual([['500000001', 'secret']]);

  await updateUserPhone(sara.phone, '0500000009');
  expect([...mockPasswords]).toEqual([['500000009', 'secret']]);
  expect(await getFromStorage(savedUsersKey)).toEqual([omar, { ...sara, phone: '0500000009' }]);

  // The server sends phone numbers without the leading 0.
  await removeUserAfterDelete(500000009);
  expect(await getFromStorage(savedUsersKey)).toEqual([omar]);
  expect(mockPasswords.size).toBe(0);
});

test('a new name changes only its own user and adds no other', async () => {
  await setUserNameAfterRegister(sara.phone, 'Sara A.');
  await setUserNameAfterRegister(599999999, 'Nobody');
  expect(await getFromStorage(savedUsersKey)).toEqual([omar, { ...sara, name: 'Sara A.' }]);
});
