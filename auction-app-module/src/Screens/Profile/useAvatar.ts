import { useState } from 'react';
import { addAavatar, getUserDetail } from '../../Api/users';
import { AVATAR } from '../../Constants/Constants';
import { useAuctionMutation } from '../../Requests/useAuctionMutation';
import { useAuctionStore, useAuctionUser } from '../../State/hooks';
import { setUserImage } from '../../State/userState';
import { attachFileToModel } from '../../Uploads/FileUploadHelper';
import { showUploadFailure } from '../../Uploads/showUploadFailure';
import type { UploadFile } from '../../Uploads/UploadFile';

/** The back office needs a moment to make the picture's sizes. */
const PROCESSING_MS = 2000;

/** Changes and removes the user's picture. A picked file that could not be saved is dropped, so the stored one shows. */
export function useAvatar() {
  const store = useAuctionStore();
  const user = useAuctionUser();
  const [pickedFiles, setPickedFiles] = useState<UploadFile[]>([]);

  const save = async (picture_id: number | null) => {
    if (!user) throw new Error('Nobody is signed on');
    return addAavatar({ id: user.id, first_name: user.first_name, picture_id });
  };

  const readAgain = () => {
    if (!user || store.getState().user.user?.id !== user.id) return;
    getUserDetail(user).then(
      ({ picture }) => store.dispatch(setUserImage(picture ?? null)),
      // The picture that the save has answered with will do.
      () => {},
    );
  };

  const attach = async ({ file_id }: { file_id: number }) => {
    const { picture } = await save(file_id);
    store.dispatch(setUserImage(picture ?? null));
    setTimeout(readAgain, PROCESSING_MS);
  };

  const change = (files: UploadFile[]) => {
    setPickedFiles(files);
    const keepSaved = (ended: UploadFile[]) => setPickedFiles(ended.filter(({ error }) => !error));
    void attachFileToModel(files, keepSaved, AVATAR, { attach, onFailure: showUploadFailure });
  };

  const [remove] = useAuctionMutation(
    () => {
      setPickedFiles([]);
      return save(null);
    },
    { onSuccess: () => store.dispatch(setUserImage(null)) },
  );

  return { pickedFiles, change, remove };
}
