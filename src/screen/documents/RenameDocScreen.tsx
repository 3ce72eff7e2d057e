/*
 * Lets the user give a document a new name. Id and old name come in as route parameters; the input
 * reports each change with its validity, and saving dispatches the trimmed name and closes the
 * screen without waiting for the result.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DOC_ID, DOC_PREVIOUS_NAME } from '@/component/documents/params';
import { InputFormContainer } from '@/component/ui/form/sections';
import { useDispatch } from '@/component/ui/hooks/store';
import { ValidatedAsciiOnlyTextInput } from '@/component/ui/input/ValidatedTextInput';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { changeDocName } from '@/store/documents/actions';
import { validateStringLengthNotZeroAndAsciiOnly } from '@/util/validation/fields';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

const DEFAULT_MAX_FIELD_LENGTH = 255;

/** Closes at once; the store tells how it went. */
export const RenameDocScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { [DOC_ID]: id, [DOC_PREVIOUS_NAME]: previousName = '' } =
    useRouteParams<NavigationRoutes.RenameDoc>();
  const [name, setName] = useState(previousName);
  // Starts as false, so Save is disabled until the input reports a valid name that differs from
  // the old one.
  const [isValid, setValid] = useState(false);
  const { description, accessibilityButton, newName } = T.common.myDocuments.renameDoc;
  const save = () => {
    // A missing id or a blank name changes nothing, yet the screen still closes. The name is
    // trimmed here as well, so that saving does not depend on onBlur having tidied the state
    // first.
    if (id !== undefined && name.trim()) dispatch(changeDocName(id, name.trim()));
    navigatePop(navigation);
  };
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.save),
        accessibilityLabel: t(accessibilityButton),
        disabled: !isValid,
        onPress: save,
        testID: 'save_name',
      }}
      testID="rename_document"
    >
      <InputFormContainer backgroundColor={ColorGroup.TRANSPARENT} style={styles.form}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(description)}</TextContentDetail>
        <ValidatedAsciiOnlyTextInput
          accessibilityLabel={t(newName)}
          changeParameterState={state => {
            setName(state.value);
            // Compared after trimming: 'Invoice ' against 'Invoice' is no change, so Save stays
            // disabled. The state itself keeps the space until blur, or nobody could type a second
            // word.
            setValid(state.isValid && state.value.trim() !== previousName);
          }}
          maxLength={DEFAULT_MAX_FIELD_LENGTH}
          onBlur={() => setName(name.trim())}
          placeholder={previousName}
          testID="document_name_input"
          validate={validateStringLengthNotZeroAndAsciiOnly}
          value={name}
        />
      </InputFormContainer>
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({ form: { gap: Spacing.InterElementVertical } });
