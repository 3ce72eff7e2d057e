/*
 * Draws a scrolling screen of form controls: a form built from a list of field records, separate
 * validated inputs below it, and two kinds of section. One record of strings in the component's
 * state holds what is typed, under each field's key. The form and the separate inputs both merge
 * their changes into that record and get their values back from it. Only the form's verdict
 * decides whether "Save" can be pressed.
 */
import { useState } from 'react';
import { InputForm } from '@/component/ui/form/InputForm';
import { FormSection, InputFormContainer, MenuSection } from '@/component/ui/form/sections';
import { ValidatedPasswordInput } from '@/component/ui/input/ValidatedPasswordInput';
import { ValidatedTextInput } from '@/component/ui/input/ValidatedTextInput';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { TextContent } from '@/component/ui/text/texts';
import { validateEmail, validateStringLengthNotZero } from '@/util/validation/fields';
import { validator } from '@/util/validation/validator';

/**
 * Refuses whatever is typed, so its long message is there to be shown for any value.
 */
const neverGood = validator(
  () => false,
  () =>
    'This address belongs to another account. Sign in there, or write to us if you think that somebody else uses it.',
);

export const Inputs = () => {
  // Keys without a start value, such as `email` or `note`, read as undefined until the first
  // change, although the type says string.
  const [values, setValues] = useState<Record<string, string>>({
    company: 'Blue Ridge Hauling',
    wrong: 'someone@example.com',
  });
  // "Save" stays disabled until a change in the form reports that its fields are valid.
  const [isValid, setValid] = useState(false);
  // `keep('note')` gives a handler that writes under `note`. The updater form matters: two changes
  // in one batch would otherwise start from the same old record, and one would be lost.
  const keep = (key: string) => (state: { value: string }) =>
    setValues(old => ({ ...old, [key]: state.value }));
  return (
    <ScrollableModalScreenView
      buttonProps={{ title: 'Save', disabled: !isValid, testID: 'save', onPress: () => undefined }}
    >
      <InputFormContainer>
        <InputForm
          fields={[
            { key: 'email', name: 'E-mail', value: values.email, required: true, validate: validateEmail },
            [
              { key: 'company', name: 'Company', value: values.company, marginRight: 8 },
              {
                key: 'mc',
                name: 'MC number',
                value: values.mc,
                required: true,
                validate: validateStringLengthNotZero,
                helperText: 'Six digits',
              },
            ],
            { key: 'fixed', name: 'Not to be changed', value: 'Carrier', disable: true },
          ]}
          onFieldChange={(allValid, key, value) => {
            setValid(allValid);
            setValues(old => ({ ...old, [key]: value }));
          }}
        />
        <ValidatedTextInput
          changeParameterState={keep('wrong')}
          label="E-mail of the dispatcher"
          ref={input => {
            // This function is new at each drawing, so React calls it again each time. Without the
            // `judged` mark, storing a value here would draw, call and store without end. React
            // also passes null when it lets go of the old function, hence the `?.`.
            if (!values.judged) {
              input?.performValidation();
              keep('judged')({ value: 'yes' });
            }
          }}
          testID="wrong"
          validate={neverGood}
          value={values.wrong}
        />
        <ValidatedPasswordInput
          changeParameterState={keep('password')}
          label="Password"
          testID="password"
          value={values.password}
        />
        <ValidatedTextInput
          changeParameterState={keep('note')}
          label="Note"
          multiline
          numberOfLines={4}
          testID="note"
          value={values.note}
        />
      </InputFormContainer>
      <FormSection onPress={() => undefined} rightCaret title="Pick-up">
        <TextContent>Monday, from 8 to 12</TextContent>
      </FormSection>
      <MenuSection title="More">
        <TextContent style={{ padding: 16 }}>Content of a menu section</TextContent>
      </MenuSection>
    </ScrollableModalScreenView>
  );
};
