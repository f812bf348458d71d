import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { pickDocument } from '@/platform/documents';
import { SingleImagePicker } from '.';

jest.mock('@/platform/documents', () => ({ pickDocument: jest.fn() }));

test('the picker shows a PDF while its parent keeps the file, and drops it after a failed upload', async () => {
  jest
    .mocked(pickDocument)
    .mockResolvedValue({ path: 'file:/cache/deed.pdf', name: 'deed.pdf', mime: 'application/pdf' });
  const onFileChoosen = jest.fn();
  const props = { placeholder: 'add', pdfParams: {}, onFileChoosen };
  render(<SingleImagePicker {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'add' }));
  fireEvent.press(screen.getByText('PDF'));
  const path = 'file:///cache/deed.pdf';
  await waitFor(() => expect(onFileChoosen.mock.calls).toEqual([[path, 'application/pdf']]));
  expect(screen.getByText('add')).toBeTruthy();

  screen.rerender(<SingleImagePicker {...props} indeterminateLoading />);
  screen.rerender(<SingleImagePicker {...props} />);
  expect(screen.getByText('add')).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: 'add' }));
  fireEvent.press(screen.getByText('PDF'));
  await waitFor(() => expect(onFileChoosen).toHaveBeenCalledTimes(2));
  screen.rerender(<SingleImagePicker {...props} imageUri={path} indeterminateLoading />);
  screen.rerender(<SingleImagePicker {...props} imageUri={path} />);
  expect(screen.getByText('deed.pdf')).toBeTruthy();

  screen.rerender(<SingleImagePicker {...props} imageUri="" />);
  expect(screen.queryByText('deed.pdf')).toBeNull();
  expect(screen.getByText('add')).toBeTruthy();
});
