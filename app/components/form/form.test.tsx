import { NavigationRouteContext } from '@react-navigation/native';
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import { hasUnsavedInput } from '@/app/core/navigation/unsavedInput';
import { queryClient } from '@/app/core/queryClient';
import { strings } from '@/app/texts';
import { SingleImagePicker, TarvikTextButton, TarvikToastProvider } from '@/ui-kit';
import {
  type Form,
  FormAmountInput,
  FormButtonsGroup,
  FormPhoneInput,
  FormScreen,
  FormTextInput,
  FormUploadImage,
  getMobileNumberError,
  getNationalIdError,
  useForm,
} from '.';

const mockUpload = jest.fn();
jest.mock('@/app/core/upload', () => ({ useUploadFile: () => ({ upload: mockUpload }) }));

const submit = jest.fn();
const press = (element: ReactTestInstance) => act(async () => fireEvent.press(element));
const save = () => press(screen.getByRole('button', { name: 'Save' }));
const type = (title: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(title), text));
const shown = (title: string) => screen.getByLabelText(title).props.value;
const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });

beforeAll(() => notifyManager.setScheduler(queueMicrotask));
beforeEach(() => submit.mockReset());
afterAll(() => queryClient.clear());

interface Range {
  from?: number;
  to?: number;
}

function RangeForm() {
  const form = useForm<Range>({
    key: 'range',
    defaultValues: { from: undefined, to: undefined },
    submit: async (range) => {
      await submit(range);
      form.reset();
    },
  });
  return (
    <FormScreen form={form} title="" submitTitle="Save">
      <FormAmountInput form={form} name="from" title="From" check={(from) => !from && 'missing'} />
      <FormAmountInput
        form={form}
        name="to"
        title="To"
        check={[(to) => !to && 'missing', (to = 0, { from = 0 }) => to < from && 'too low']}
      />
    </FormScreen>
  );
}

test('errors appear after the first submit and then change with each change of any field', async () => {
  show(<RangeForm />);
  await type('To', '1,500');
  await type('From', '2000');
  expect(screen.queryByText('too low')).toBeNull();
  await save();
  await screen.findByText('too low');
  await type('From', '');
  await screen.findByText('missing');
  expect(screen.queryByText('too low')).toBeNull();
  await type('From', '1000');
  await waitFor(() => expect(screen.queryByText('missing')).not.toBeOnTheScreen());
  expect(submit).not.toHaveBeenCalled();
  await save();
  await waitFor(() => expect(submit).toHaveBeenCalledWith({ from: 1000, to: 1500 }));
  await waitFor(() => expect([shown('From'), shown('To')]).toEqual(['', '']));
});

test('the form submits only once and locks its fields until the submit function has finished', async () => {
  let finish = () => {};
  submit.mockReturnValue(new Promise<void>((resolve) => (finish = resolve)));
  show(<RangeForm />);
  await type('From', '1');
  await type('To', '2');
  await save();
  await save();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save', busy: true })).toBeTruthy());
  await save();
  await type('To', '20');
  expect(shown('To')).toBe('2');
  await act(async () => finish());
  expect(submit).toHaveBeenCalledTimes(1);
});

interface Stored {
  name?: string | null;
  about?: string | null;
}

function StoredForm({ stored }: { stored?: Stored }) {
  const form = useForm({ key: 'stored', defaultValues: { name: '', about: 'none' }, stored, submit });
  return (
    <FormScreen form={form} title="" submitTitle="Save">
      <FormTextInput form={form} name="name" title="Name" />
      <FormTextInput form={form} name="about" title="About" />
    </FormScreen>
  );
}

test('the form keeps entered text when stored values load, and submits nothing before that', async () => {
  const page = { key: 'profile', name: '' };
  const formOf = (stored?: Stored) => (
    <NavigationRouteContext.Provider value={page}>
      <StoredForm stored={stored} />
    </NavigationRouteContext.Provider>
  );
  show(formOf());
  await type('Name', 'Sara');
  await save();
  expect(submit).not.toHaveBeenCalled();

  screen.rerender(formOf({ name: 'S.', about: '' }));
  expect([shown('Name'), shown('About')]).toEqual(['Sara', '']);
  screen.rerender(formOf({ name: 'S. A.', about: null }));
  expect([shown('Name'), shown('About')]).toEqual(['Sara', 'none']);
  expect(hasUnsavedInput([page])).toBe(true);
  await save();
  await waitFor(() => expect(submit).toHaveBeenCalledWith({ name: 'Sara', about: 'none' }, { name: 'Sara' }));
});

const kinds = [
  { label: 'Fixed', value: true },
  { label: 'By meter', value: false },
];

function Costs() {
  const form = useForm({ key: 'costs', defaultValues: { isFixed: true, cost: '', note: '' }, submit });
  const isFixed = form.watch('isFixed');
  return (
    <FormScreen form={form} title="" submitTitle="Save">
      <FormButtonsGroup form={form} name="isFixed" items={kinds} />
      <FormTextInput
        form={form}
        name="cost"
        title="Cost"
        hidden={!isFixed}
        check={(cost) => !cost && 'missing'}
      />
      {isFixed && <FormTextInput form={form} name="note" title="Note" check={(note) => !note && 'missing'} />}
    </FormScreen>
  );
}

test('an unmounted field is not validated, and a hidden field submits nothing but keeps its text', async () => {
  show(<Costs />);
  await type('Cost', '5');
  await type('Note', 'paid');
  await press(screen.getByText('By meter'));
  await save();
  await waitFor(() => expect(submit.mock.lastCall?.[0]).toEqual({ isFixed: false, note: 'paid' }));
  expect(submit.mock.lastCall?.[1]).toEqual({ isFixed: false, note: 'paid' });
  await press(screen.getByText('Fixed'));
  expect([shown('Cost'), shown('Note')]).toEqual(['5', 'paid']);
});

test('options cannot be changed while the form is being submitted', async () => {
  let finish = () => {};
  submit.mockReturnValue(new Promise<void>((resolve) => (finish = resolve)));
  show(<Costs />);
  await type('Cost', '5');
  await type('Note', 'paid');
  await save();
  await waitFor(() => expect(submit).toHaveBeenCalled());
  const chosen = (name: string) => screen.queryByRole('radio', { name, checked: true });
  await press(screen.getByText('By meter'));
  expect(chosen('Fixed')).toBeTruthy();
  await act(async () => finish());
  await press(screen.getByText('By meter'));
  expect(chosen('By meter')).toBeTruthy();
});

function Home({ upload }: { upload: Promise<string | undefined> }) {
  const form = useForm({ key: 'home', defaultValues: { deed: '', unit: '' }, submit });
  const required = (text: string) => !text && 'missing';
  return (
    <FormScreen form={form} title="" submitTitle="Save">
      <TarvikTextButton title="Attach" onPress={() => form.uploads.add('deed', upload)} />
      <FormTextInput form={form} name="deed" title="Deed" check={required} />
      <FormTextInput form={form} name="unit" title="Unit" check={required} />
    </FormScreen>
  );
}

test('changes during a file upload are validated and submitted', async () => {
  for (const [correction, sent] of [
    ['14', [{ deed: 'deed.pdf', unit: '14' }]],
    ['', []],
  ] as const) {
    submit.mockReset();
    let finishUpload = (_file: string) => {};
    const { unmount } = show(<Home upload={new Promise((resolve) => (finishUpload = resolve))} />);
    await press(screen.getByText('Attach'));
    await type('Unit', '4');
    await save();
    await type('Unit', correction);
    expect(submit).not.toHaveBeenCalled();
    await act(async () => finishUpload('deed.pdf'));
    await waitFor(() =>
      expect(screen.queryByRole('button', { name: 'Save', busy: true })).not.toBeOnTheScreen(),
    );
    expect(submit.mock.calls.map(([values]) => values)).toEqual(sent);
    unmount();
  }
});

function DeedForm() {
  const form = useForm({ key: 'deed', defaultValues: { deed: '' }, submit });
  return <FormUploadImage form={form} name="deed" folder="deeds" />;
}

const chooseFile = (path: string) =>
  act(async () => screen.UNSAFE_getByType(SingleImagePicker).props.onFileChoosen?.(path, 'image/jpeg'));

test.each([
  ['no error after the user has chosen another file', () => chooseFile('file:///other.jpg'), 0],
  ['no error after the user has closed the form', () => screen.rerender(<TarvikToastProvider />), 0],
  ['an error otherwise', () => undefined, 1],
])('a failed upload shows %s', async (_, change, errorCount) => {
  let fail = () => {};
  mockUpload.mockReturnValueOnce(new Promise((_, reject) => (fail = () => reject(new Error('offline')))));
  show(
    <>
      <TarvikToastProvider />
      <DeedForm />
    </>,
  );
  await chooseFile('file:///deed.jpg');
  await change();
  await act(async () => {
    fail();
    // Toasts appear with a short delay.
    await new Promise((resolve) => setTimeout(resolve, 100));
  });
  expect(screen.queryAllByText(strings('error_something_wrong'))).toHaveLength(errorCount);
});

function Contact() {
  const form = useForm({
    key: 'contact',
    defaultValues: { amount: 10 as number | undefined, phone: '', id: '' },
    submit,
  });
  return (
    <FormScreen form={form} title="" submitTitle="Save">
      <FormAmountInput form={form} name="amount" title="Amount" />
      <FormPhoneInput form={form} name="phone" title="Phone" check={getMobileNumberError} />
      <FormTextInput form={form} name="id" title="ID" keyboardType="number-pad" check={getNationalIdError} />
    </FormScreen>
  );
}

test('an empty amount, a pasted phone number, and an ID with spaces are submitted as shown', async () => {
  show(<Contact />);
  await type('Amount', '');
  expect(shown('Amount')).toBe('');
  await type('Amount', `${shown('Amount')}50`);
  await type('Phone', '\u202a+966 51 234 5678\u202c');
  await type('ID', ' ١٠٤٤ 100 001 ');
  const kept = { amount: 50, phone: '512345678', id: '1044100001' };
  expect([shown('Amount'), shown('Phone'), shown('ID')]).toEqual(Object.values(kept).map(String));
  await save();
  await waitFor(() => expect(submit.mock.lastCall?.[0]).toEqual(kept));
});

// Never rendered. TypeScript must reject wrong field names and values of the wrong type.
const _mistakes = (form: Form<{ name: string; rent: number; cycle?: 'month' | 'year' }>) => (
  <>
    {/* @ts-expect-error: the form has no field with this name */}
    <FormTextInput form={form} name="nme" />
    {/* @ts-expect-error: a text input can't contain a number */}
    <FormTextInput form={form} name="rent" />
    {/* @ts-expect-error: the field doesn't accept the value "day" */}
    <FormButtonsGroup form={form} name="cycle" items={[{ label: 'Daily', value: 'day' }]} />
  </>
);
