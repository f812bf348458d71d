import { getFromStorage, setInStorage } from '@/app/core/storage';
import { credentials } from '@/platform/credentials';
import {
  localUsersKey,
  removeUserAfterDelete,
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
  await setInStorage(localUsersKey, [sara, omar]);
});

test('a changed number takes its password along; one that could not move stays', async () => {
  jest.mocked(credentials.save).mockRejectedValueOnce(new Error('locked'));
  await expect(updateUserPhone(sara.phone, '0500000009')).rejects.toThrow('locked');
  expect([...mockPasswords]).toEqual([['500000001', 'secret']]);

  await updateUserPhone(sara.phone, '0500000009');
  expect([...mockPasswords]).toEqual([['500000009', 'secret']]);
  expect(await getFromStorage(localUsersKey)).toEqual([omar, { ...sara, phone: '0500000009' }]);

  // The server's way of writing the new number.
  await removeUserAfterDelete(500000009);
  expect(await getFromStorage(localUsersKey)).toEqual([omar]);
  expect(mockPasswords.size).toBe(0);
});

test('a new name leaves the other users alone, and adds none', async () => {
  await setUserNameAfterRegister(sara.phone, 'Sara A.');
  await setUserNameAfterRegister(599999999, 'Nobody');
  expect(await getFromStorage(localUsersKey)).toEqual([omar, { ...sara, name: 'Sara A.' }]);
});
