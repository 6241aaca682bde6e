import { ExceptionContexts } from '#/core/reporting';
import { deleteKeyWithExpection, getKeyWithExpection, setKeyWithException } from './guarded';

/** The device store as the persisted server-state cache wants it. */
export const queryCacheStorage = {
  async setItem(key: string, value: string) {
    setKeyWithException(key, value, ExceptionContexts.SET_REDUX_QUERY_CACHE);
    return true;
  },
  getItem: async (key: string) => getKeyWithExpection(key, ExceptionContexts.GET_REDUX_QUERY_CACHE),
  async removeItem(key: string) {
    deleteKeyWithExpection(key, ExceptionContexts.DELETE_REDUX_QUERY_CACHE);
  },
};
