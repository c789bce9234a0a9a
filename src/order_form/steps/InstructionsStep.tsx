import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { OrderDraftFiles } from '@/files/list/OrderDraftFiles';
import { uploadTargets } from '@/core/files/uploadTarget';
import { Orders } from '@/core/orders';
import { Pressable } from '@/ui/button/Pressable';
import { Input } from '@/ui/input/Input';
import { HtmlView } from '@/ui/richText/HtmlView';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { OrderFormStep } from '../model/orderFormStep';
import type { FormOrder } from '../model/stepInputs';
import { SaveBtn } from './SaveBtn';
import { sendStepEvent } from './stepEvents';

const isHtml = (text: string) => /<[^>]+>/.test(text);

interface InstructionsStepProps {
  data: OrderFormStep;
  order?: FormOrder;
  /** Instructions were refused because there were none. */
  submit: boolean;
  setSubmit: (submit: boolean) => void;
  pressSave: (text: string) => void;
}

/** What the writer is to do, with the files for it. */
export function InstructionsStep(props: InstructionsStepProps) {
  const { data, order, submit, setSubmit, pressSave } = props;
  const { baseStyles, colors } = useThemeStyles();
  const [text, setText] = useState(data.description?.value ?? '');
  const placeholder = translate('DRAFT_ORDER.DETAILED_INSTRUCTIONS_PLACEHOLDER_NEW');

  const openEditor = () => {
    navigate('BigInput', {
      input: {
        key: 'instructions',
        title: translate('DRAFT_ORDER.INSTRUCTIONS'),
        placeholder,
        multiline: false,
        value: text,
      },
      isHtml: isHtml(text),
      newForm: true,
      orderCreateFlag: true,
      onInputChange: (_field, written) => {
        setText(written);
        setSubmit(false);
      },
    });
    sendStepEvent('of_description', data, { order });
  };

  const header = (
    <View style={styles.header}>
      {isHtml(text) ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={placeholder}
          onPress={openEditor}
          style={[baseStyles.newFormInstruction, baseStyles.righEditorInput, styles.formatted]}
        >
          <View style={styles.inert}>
            <HtmlView html={text} />
          </View>
        </Pressable>
      ) : (
        <Input
          type="comment"
          newComment
          multiOpenFlag
          value={text}
          placeholder={placeholder}
          isInvalid={submit}
          multiOpen={openEditor}
        />
      )}
      <View style={styles.notice}>
        <CircleAlert size={16} color={colors.warning} style={styles.icon} />
        <AppText size={12} tone="second" style={styles.text}>
          <AppText size={12} weight="bold" tone="inherit">
            Do not share personal information
          </AppText>{' '}
          (name, email, phone number, etc.)
        </AppText>
      </View>
    </View>
  );

  return (
    <>
      <View style={styles.files}>
        <OrderDraftFiles
          key={order?.id}
          order={order}
          filesListProps={order?.id ? Orders.getOrderFiles(order.id) : undefined}
          filesObject={order?.id ? uploadTargets.customerFiles(order.id) : undefined}
          listHeader={header}
          newForm
          isForm
          orderFormStep
          multiSelect={false}
          showEmpty={false}
        />
      </View>
      <SaveBtn noTopSpace pressSave={() => pressSave(text)} />
    </>
  );
}

const styles = StyleSheet.create({
  // The files keep free as much at their sides as the step does.
  files: { marginHorizontal: -16 },
  header: { gap: 12, paddingHorizontal: 16 },
  formatted: { overflow: 'hidden' },
  inert: { pointerEvents: 'none' },
  notice: { flexDirection: 'row', gap: 8 },
  icon: { marginTop: 2 },
  text: { flex: 1 },
});
