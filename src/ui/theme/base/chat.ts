import type { Palette } from '../palette';
import { centred, edge, rowApart } from '../shapes';
import type { Styles } from '../themedStyles';

export const chat = (colors: Palette) => {
  const notice = {
    ...edge('rgba(0, 0, 0, 0.1)'),
    marginHorizontal: 10,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: colors.ui6,
  };

  return {
    headerChatButton: {
      ...rowApart,
      position: 'absolute',
      width: '100%',
      paddingVertical: 12,
      paddingHorizontal: 16,
      backgroundColor: colors.ui7,
    },
    headerChatApplicant: { position: 'absolute', width: '100%' },
    chatWriterCard: {
      ...rowApart,
      flex: 1,
      width: '100%',
      paddingVertical: 12,
      paddingHorizontal: 16,
      backgroundColor: colors.ui8,
      borderTopWidth: 0,
      borderBottomWidth: 0,
      borderColor: colors.ui6,
    },
    systemMessageWrapper: notice,
    emptyChatMessage: notice,
    systemMsg: {
      ...centred,
      flex: 1,
      alignSelf: 'center',
      marginVertical: 4,
      marginHorizontal: 16,
      paddingVertical: 4,
      paddingHorizontal: 8,
      borderRadius: 16,
      backgroundColor: colors.ui8,
    },
    messageBubbleReply: {
      marginTop: 2,
      paddingVertical: 8,
      paddingHorizontal: 12,
      backgroundColor: colors.ui8,
    },
    messageHeader: { ...rowApart, height: 20, paddingHorizontal: 16 },
    newMessageChat: { position: 'relative', top: 0, right: 0 },
    iconBotArrowRight: { position: 'absolute', bottom: 0, right: -6 },
    iconBotArrowLeft: { position: 'absolute', bottom: 0, left: -6, transform: [{ scaleX: -1 }] },
    leftMessageTimeContainer: { ...centred, height: '100%', marginTop: 3 },
    rightMessageTimeContainer: { ...centred, height: '100%', marginTop: 4 },
    chatToolbarContainer: {
      paddingVertical: 1,
      paddingStart: 8,
      paddingEnd: 16,
      backgroundColor: colors.ui7,
      borderTopWidth: 0,
    },
    chatFilesContainer: { ...centred, backgroundColor: colors.ui8 },
    sendContainer: { ...centred, alignSelf: 'center' },
  } satisfies Styles;
};
