// The phone's secure store, for tests: it remembers until the file ends.
const items = new Map();

module.exports = {
  getItemAsync: async (key) => items.get(key) ?? null,
  setItemAsync: async (key, value) => void items.set(key, value),
  deleteItemAsync: async (key) => void items.delete(key),
};
