import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { getCountries } from '@/core/profile/countries';
import { PickField } from '@/ui/input/PickField';
import { headerOptions } from '@/ui/navigation/headerOptions';
import { stackOptions } from '@/ui/navigation/stackOptions';
import { DatePickerSheet } from '@/ui/pickers/date/DatePickerSheet';
import type { InputField } from '@/ui/pickers/inputField';
import { pickerRoutes } from '@/ui/pickers/routes';
import { Sample } from '../Sample';

const Stack = createNativeStackNavigator();
const ignore = () => undefined;

function Screen({ name, params }: { name: keyof typeof pickerRoutes; params: object }) {
  const { component, options } = pickerRoutes[name];
  return (
    <View style={{ height: 844, margin: -16 }}>
      <Stack.Navigator screenOptions={stackOptions}>
        <Stack.Screen
          name={name}
          component={component}
          initialParams={params}
          options={{ ...headerOptions, ...options?.() }}
        />
      </Stack.Navigator>
    </View>
  );
}

function screen(name: keyof typeof pickerRoutes, params: object) {
  return function PickerScreen() {
    return <Screen name={name} params={params} />;
  };
}

const options = Array.from({ length: 2000 }, (_, value) => ({ value, title: `Subject ${value}` }));
options[3] = {
  value: 3,
  title: 'A subject whose name is so long that it does not fit into a line',
};
options[4] = { value: 4, title: 'الأدب العربي الحديث' };

const comment: InputField = {
  key: 'comment',
  title: 'Comment:',
  placeholder: 'Please describe your issue as detailed as possible.',
  min: 20,
  max: 100,
};
const instructions: InputField = {
  key: 'instructions',
  title: 'Instructions',
  value:
    '<h3>Essay on tides</h3><p>Please use <b>at least five</b> sources, <i>two of them books</i>.</p>' +
    '<ul><li>Introduction</li><li>Method</li></ul><p style="color: black">Black text</p>',
};

function datePicker(props: Partial<ComponentProps<typeof DatePickerSheet>>) {
  return function DatePicker() {
    const [start] = useState(() => new Date());
    return (
      <DatePickerSheet dateValue={start} changeValue={ignore} closeModal={ignore} {...props} />
    );
  };
}

function Fields() {
  return (
    <Sample title="A field for a choice made elsewhere">
      {[undefined, 'The writer does not answer'].map((value) => (
        <PickField
          key={value ?? ''}
          caption="above"
          label="Reason"
          placeholder="Select a reason"
          value={value}
          open={ignore}
        />
      ))}
    </Sample>
  );
}

export const pickerPages = {
  pickersFields: Fields,
  pickersDeadline: datePicker({}),
  pickersTime: datePicker({ mode: 'time', btnTxt: 'Cancel' }),
  pickersFilterDate: datePicker({ filterType: true, mode: 'date', title: 'Date From' }),
  pickersCountry: screen('SelectCodeModal', {
    items: getCountries(),
    selectedCode: 'al',
    onGoBack: ignore,
  }),
  pickersOptions: screen('MultiSelect', {
    select: { key: 'subjects', title: 'Subjects', multi: true, options },
    value: [1, 4],
    onSelectChange: ignore,
  }),
  pickersComment: screen('BigInput', { input: comment, onInputChange: ignore }),
  pickersInstructions: screen('BigInput', {
    input: instructions,
    isHtml: true,
    onInputChange: ignore,
  }),
};
