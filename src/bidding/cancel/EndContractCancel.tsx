import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { uploadTargets } from '@/core/files/uploadTarget';
import { appEvents } from '@/core/live/appEvents';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { translate } from '@/core/texts';
import { commentFiles } from '@/files/list/commentFiles';
import { FilesList } from '@/files/list/FilesList';
import { mayAttach } from '@/files/mayAttach';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { FormCard } from '@/ui/forms/FormCard';
import { validate } from '@/ui/forms/validate';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { useLongTitle } from '@/ui/navigation/useLongTitle';
import { CommentField } from '@/ui/reasons/CommentField';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { reloadOrderLists } from '../contract/reloadOrderLists';
import { isOwnEnd, requestEnd } from './requestEnd';
import { useEnding } from './useEnding';

const SHORTEST = 50;
const LONGEST = 1000;
/** Ids of the reasons for which a customer can add files as evidence. */
const SHOWN_BY_FILES: unknown[] = [5, 8, 9];

/** Ends a contract early, with a comment on the reason and, for some reasons, files. */
export default function EndContractCancel() {
  const { order, percent, reason } = useParams<'EndContractCancelScreen'>();
  const { baseStyles } = useThemeStyles();
  const { isCustomer } = useUser();
  const takesFiles = useRemoteSwitch('files_in_comments') && SHOWN_BY_FILES.includes(reason.value);
  const { isBusy, end } = useEnding(order, 3);
  const [comment, setComment] = useState('');
  const [files, setFiles] = useState<number[]>([]);
  const [isUploading, setUploading] = useState(false);

  const title = `Reason: ${reason.title}`;
  useLongTitle(title);

  const submit = () => {
    if (!mayAttach(files)) return;
    void end({
      send: (confirmed) =>
        requestEnd({ order, percent, reason, comment, files, confirmed, isCustomer }),
      isDone: (now) => isOwnEnd(now, { percent, isCustomer }),
      done(ended) {
        void commentFiles.keep(order.id, []);
        reloadOrderLists(order.id);
        if (ended?.can_be_resubmitted) appEvents.emit('checkCanBeResubmit', order.id);
      },
    });
  };

  const form = (
    <FormCard>
      <AppText>{translate('RELEASE_PAYMENT.DESCRIBE_ISSUE')}.</AppText>
      <CommentField value={comment} min={SHORTEST} max={LONGEST} changed={setComment} />
    </FormCard>
  );

  return (
    <View style={[styles.screen, baseStyles.background]}>
      <LoadingOverlay shown={isBusy} />
      {/* Picked files are kept for the order until a reason that takes files is chosen again. */}
      {takesFiles ? (
        <FilesList
          order={order}
          filesObject={uploadTargets.commentFiles(order.id)}
          type="temporary"
          showBottomBoard={false}
          multiSelect={false}
          newActions
          noInfo
          orderFormStep={false}
          handleFilesId={setFiles}
          checkUpload={setUploading}
          listHeader={form}
        />
      ) : (
        <ScrollView>{form}</ScrollView>
      )}
      <FadedFoot>
        <ReadFirstButton
          size={48}
          color="green"
          txt={translate('END_CONTRACT.END_CONTRACT')}
          disabled={
            isUploading ||
            !reason.value ||
            !validate(comment, { isRequired: true, minLength: SHORTEST, maxLength: 10_000 })
          }
          pressed={submit}
        />
      </FadedFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
