import type { ReactNode } from 'react';
import { ChatFiles } from '@/chat/attachments/ChatFiles';
import { ChatFeedbackIcon } from '@/chat/feedback/ChatFeedbackIcon';
import { RateStep } from '@/chat/feedback/RateStep';
import { ReasonsStep } from '@/chat/feedback/ReasonsStep';
import { SayMoreStep } from '@/chat/feedback/SayMoreStep';
import { ChatWriterCard } from '@/chat/hire/ChatWriterCard';
import type { PublicProfile } from '@/core/records/account';
import type { CrmChat } from '@/core/records/chat';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { Sample } from '../Sample';
import { files } from './files';

const nothing = () => undefined;

const chat = (rate: number | null): CrmChat => ({
  id: 1,
  status: 'OPEN',
  modify_date: '',
  user_rate_info: { rate, can_update_rate: true },
});

const writer: PublicProfile = {
  id: 2014,
  nickname: 'Professor Quill of the Long Name',
  avatar: null,
  is_online: true,
  stats: { rating: 4.86, orders_completed_total: 1234 },
};

const reasons = [
  { code: 'slow', description: 'Slow replies' },
  { code: 'rude', description: 'Rude or unprofessional tone' },
  { code: 'off', description: 'Answers do not address my questions about the order' },
];

function OpenSheet({ height, children }: { height: number; children: ReactNode }) {
  const present = (sheet: SheetHandle | null) => sheet?.present();
  return (
    <AppBottomSheet bottomSheetRef={present} snap={height}>
      {children}
    </AppBottomSheet>
  );
}

export const chatAsides = {
  chatAsides: () => (
    <>
      <Sample title="Hiring from the older chat" wide>
        <ChatWriterCard wr={writer} bid={{ price: 123_456 }} hirePress={nothing} />
      </Sample>
      {[null, 2, 5, 9].map((rate) => (
        <Sample key={rate} title={`Rated ${rate}`}>
          <ChatFeedbackIcon crmChat={chat(rate)} showChatFeedback={nothing} />
        </Sample>
      ))}
      <Sample title="For the next message">
        <ChatFiles isUploader localDelete localDeleteFunction={nothing} files={files} />
      </Sample>
      <Sample title="In a message">
        <ChatFiles files={files.slice(0, 4)} />
      </Sample>
    </>
  ),
  chatRate: () => (
    <OpenSheet height={250}>
      <RateStep crmChat={chat(4)} selectRate={nothing} />
    </OpenSheet>
  ),
  chatRateMore: () => (
    <OpenSheet height={250}>
      <SayMoreStep goBack={nothing} btnPress={nothing} />
    </OpenSheet>
  ),
  chatRateReasons: () => (
    <OpenSheet height={500}>
      <ReasonsStep reasons={reasons} goBack={nothing} btnPress={nothing} />
    </OpenSheet>
  ),
};
