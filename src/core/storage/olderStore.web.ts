/** In a browser this store would list the whole page's storage, the device store's own entries among them. */
export const olderStore = {
  getAllKeys: async (): Promise<string[]> => [],
  getItem: async (_key: string): Promise<string | null> => null,
  removeItem: async (_key: string) => {},
};
