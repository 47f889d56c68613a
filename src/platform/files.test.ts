import { deleteFile, readText, writeText } from './files';

const mockDisk = new Map<string, string>();
let mockKilled = false;

jest.mock('expo-file-system', () => ({
  Paths: { document: 'file:///documents/' },
  File: class {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = folder + name;
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    textSync = () => mockDisk.get(this.uri);
    write = (text: string) => mockDisk.set(this.uri, text);
    delete = () => mockDisk.delete(this.uri);
    // As on the phone: what stands there goes first.
    moveSync = (to: { uri: string }) => {
      mockDisk.delete(to.uri);
      if (mockKilled) throw new Error('killed');
      mockDisk.set(to.uri, mockDisk.get(this.uri)!);
      mockDisk.delete(this.uri);
    };
  },
}));

test('a text is replaced whole, also when the app is ended in the middle', async () => {
  expect(await readText('outbox.json')).toBeNull();
  await writeText('outbox.json', '[1]');
  mockKilled = true;
  await expect(writeText('outbox.json', '[1,2]')).rejects.toThrow('killed');
  expect(await readText('outbox.json')).toBe('[1,2]');

  await deleteFile('outbox.json');
  expect(mockDisk.size).toBe(0);
  await deleteFile('outbox.json');
});
