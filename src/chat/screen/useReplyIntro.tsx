import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useRef } from 'react';
import { Storage } from '@/core/storage';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { ReplyIntroduction } from './ReplyIntroduction';

const SHOWN = 'chat_banner_viewed';
const HEIGHT = 320;

/** The sheet that introduces replies, once, when the first messages are there. */
export function useReplyIntro(isReady: boolean) {
  const sheet = useRef<SheetHandle>(null);
  const canReply = useFeatureIsOn('app_chat_reply');

  useEffect(() => {
    if (!isReady || !canReply) return;
    let isHere = true;
    void Storage.getData(SHOWN).then((shown) => {
      if (shown || !isHere) return;
      sheet.current?.present();
      void Storage.storeData(SHOWN, 'true');
    });
    return () => {
      isHere = false;
    };
  }, [isReady, canReply]);

  return (
    <AppBottomSheet bottomSheetRef={sheet} snap={HEIGHT}>
      <ReplyIntroduction close={() => sheet.current?.dismiss()} />
    </AppBottomSheet>
  );
}
