import Calendar from 'lucide-react-native/icons/calendar';
import { useState } from 'react';
import { CodeField } from '@/ui/code/CodeField';
import { SendCodeButton } from '@/ui/code/SendCodeButton';
import { FormCard } from '@/ui/forms/FormCard';
import { FieldError } from '@/ui/input/FieldError';
import { Input } from '@/ui/input/Input';
import type { InputProps } from '@/ui/input/inputProps';
import { PickField } from '@/ui/input/PickField';
import { Sample } from '../Sample';

const ignore = () => {};

function Field({ value: first = '', ...props }: InputProps) {
  const [value, setValue] = useState(first);
  return <Input {...props} value={value} changeInput={setValue} />;
}

export function Inputs() {
  return (
    <>
      <Sample wide title="Empty">
        <Field type="email" />
        <Field type="changeEmail" />
        <Field type="password" />
        <Field type="phone" placeholder="Phone number" />
        <Field type="money" />
        <Field type="country" placeholder="Code" />
        <Field placeholder="Topic" />
      </Sample>
      <Sample wide title="Filled">
        <Field type="email" value="ann.lee@example.com" />
        <Field type="password" value="secret words" />
        <Field type="phone" placeholder="Phone number" value="5550100200" />
        <Field type="money" value="1250.50" />
        <Field type="country" placeholder="Code" countryCode="de" value="+49" />
        <Field
          placeholder="Topic"
          value="Donaudampfschifffahrtsgesellschaftskapitänsmütze im Wandel"
        />
        <Field placeholder="Topic" value="تحليل الأدب العربي الحديث 🎓" />
      </Sample>
      <Sample wide title="Focused and invalid">
        <Field placeholder="First name" value="Ann" focuse />
        <Field type="password" value="short" isInvalid />
        <Field placeholder="Last name" isInvalid />
        <FieldError text="Please enter your last name" />
      </Sample>
      <Sample title="In a card">
        <FormCard>
          <Field formInput type="email" value="ann.lee@example.com" />
          <Field formInput type="password" />
          <Field formInput type="money" value="1250.50" />
          <Field formInput type="comment" placeholder="Tell us more" />
          <Field formInput placeholder="Topic" value="Tides" />
        </FormCard>
      </Sample>
      <Sample title="Picked elsewhere">
        <PickField label="Birth date" value="" icon={Calendar} open={ignore} />
        <PickField label="Birth date" value="Feb 29, 2000" icon={Calendar} open={ignore} />
        <PickField disabled label="Birth date" value="Feb 29, 2000" icon={Calendar} open={ignore} />
      </Sample>
      <Sample wide title="Sign-in">
        <Field type="email" signUp authColor value="ann.lee@example.com" />
        <Field type="password" signUp authColor />
      </Sample>
      <Sample title="Codes">
        <CodeField label="Code" value="1234" change={ignore} />
        <CodeField label="Code" value="123456" change={ignore} isWrong />
        <SendCodeButton first="Send a code" wasSent={false} secondsLeft={0} send={ignore} />
        <SendCodeButton first="Send a code" wasSent secondsLeft={42} send={ignore} />
        <SendCodeButton first="Send a code" wasSent secondsLeft={0} send={ignore} />
      </Sample>
      <Sample wide title="Long texts">
        <Field type="multi" placeholder="About me" value="I have been writing for ten years." />
        <Field type="comment" placeholder="Tell us more" />
      </Sample>
    </>
  );
}
