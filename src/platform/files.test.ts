import { filePart } from './files';

jest.mock('expo-file-system', () => ({
  File: function File(uri: string) {
    return { bytes: async () => new TextEncoder().encode(`content of ${uri}`) };
  },
}));

test('a picked file keeps its name and type through FormData and the device fetch', async () => {
  const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
  const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
  const DeviceForm = installFormDataPatch(
    jest.requireActual('react-native/Libraries/Network/FormData').default,
  );
  const form = new DeviceForm();
  form.append('file', await filePart({ uri: 'file:///cache/1', type: 'application/pdf', name: 'bill.pdf' }));
  const { body } = await convertFormDataAsync(form, 'edge');
  expect(String.fromCharCode(...body).split('\r\n')).toEqual([
    '--edge',
    'content-disposition: form-data; name="file"; filename="bill.pdf"',
    'content-type: application/pdf',
    '',
    'content of file:///cache/1',
    '--edge--',
    '',
  ]);
});
