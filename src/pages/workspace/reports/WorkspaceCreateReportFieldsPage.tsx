/*
 * Collects the name, type and initial value of a new report field and creates it on submit. The
 * inputs save into a form draft, and the list values are read from that same draft through
 * useReportField, so they can be edited on their own page and still be here on return. The chosen
 * type decides which inputs follow it, and changing it resets the form. Submitting settles the
 * initial value by type, creates the field, goes back to the reports page and then resets the
 * draft.
 */
import {useRef} from 'react';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {ChoiceInput} from '@src/components/forms/ChoiceInput';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import type {FormHandle, FormValuesOf} from '@src/components/forms/Form';
import {SettingRow} from '@src/components/lists/SettingRow';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {setDraftValues} from '@src/libs/actions/interface/FormActions';
import {createReportField, setInitialCreateReportFieldsForm} from '@src/libs/actions/workspaces';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {
    getReportFieldAlternativeTextTranslationKey,
    getReportFieldTypeTranslationKey,
    validateNewReportField,
} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import {InitialListValueSelector} from './InitialListValueSelector';
import {useReportField} from './useReportField';

/**
 * The form, its inputs and the draft must share this ID, or the values set for a new type would
 * miss the inputs.
 */
const formID = LODEXKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM;
const {TEXT, DATE, LIST, FORMULA} = CONST.REPORT_FIELD_TYPES;
/**
 * Gives the order of the choices and also the types that a submitted value may have.
 */
const TYPES = [TEXT, DATE, LIST, FORMULA];
const TEXTS = 'workspace.reportFields';

/** Adds a field to the reports of a workspace. Until it is saved, it is a draft. */
export default function WorkspaceCreateReportFieldsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, policy, listValues, disabledListValues, enabledValues, valuesRoute, frame} = useReportField();
    // Lets changeType reset the mounted form from outside its render function.
    const form = useRef<FormHandle<typeof formID>>(null);
    const input = {formID, shouldSaveDraft: true};
    const listRoute = ROUTES.WORKSPACE_REPORTS.getRoute(policyID);

    // An initial value that suits one type seldom suits the next, so only the name is carried
    // over. A formula starts with '{report:id}', the other types with nothing. The values go to
    // both the form and the draft: the form shows them now, and the draft has to agree with it
    // when the page is opened again.
    const changeType = (name: string, type: string) => {
        const values = {name, type, initialValue: type === FORMULA ? '{report:id}' : ''};
        form.current?.resetForm(values);
        void setDraftValues(formID, values);
    };
    // Validation has already run when this is called. The field is created from the lists of this
    // render, so resetting the draft at the end doesn't take them away.
    const create = ({name, type: chosen, initialValue}: FormValuesOf<typeof formID>) => {
        // The form holds the type as a plain string. Looking it up narrows it to a known type,
        // with text as the fallback.
        const type = TYPES.find((known) => known === chosen) ?? TEXT;
        // With the last enabled value the selector goes, which would have dropped its choice
        const given = type === LIST && !enabledValues.includes(initialValue) ? '' : initialValue;
        // A date field takes the current day, which is also what its fixed row says, whatever the
        // form holds. For a list with A enabled and B disabled, a stored choice of B has become
        // empty by now, while A is kept. Text and formula pass through as typed.
        const first = type === DATE ? DateUtils.extractDate(DateUtils.getStartOfToday()) : given;
        // For types other than a list the spread is of false and adds nothing, so list values left
        // in the draft don't reach the new field.
        createReportField({policyID, name, type, initialValue: first, ...(type === LIST && {listValues, disabledListValues})});
        Navigation.goBack(listRoute);
        announceDone();
        setInitialCreateReportFieldsForm();
    };
    const typeChoices = TYPES.map((value) => ({
        value,
        text: translate(getReportFieldTypeTranslationKey(value)),
        alternateText: translate(getReportFieldAlternativeTextTranslationKey(value)),
    }));
    // The list selector and the text input share the inputID initialValue, which works because
    // their conditions exclude each other: one needs a list, the other text or a formula. The
    // selector also needs an enabled value to offer. The type input reports a change only when the
    // choice differs from the current type, as picking the same type again would otherwise wipe
    // the initial value.
    return (
        <WorkspacePane
            {...frame}
            testID="WorkspaceCreateReportFieldsPage"
            title={translate(`${TEXTS}.addField`)}
            backButtonRoute={listRoute}
        >
            <FormProvider
                ref={form}
                formID={formID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                validate={(values) => validateNewReportField(policy, values, enabledValues)}
                onSubmit={create}
            >
                {({inputValues: {name, type}}) => (
                    <>
                        <InputWrapper
                            {...input}
                            inputID="name"
                            InputComponent={TextInput}
                            label={translate('common.name')}
                            hint={translate(`${TEXTS}.nameInputSubtitle`)}
                            autoFocus
                        />
                        <View style={[styles.mhn5, styles.mv2]}>
                            <InputWrapper
                                {...input}
                                inputID="type"
                                InputComponent={ChoiceInput<string>}
                                label={translate('common.type')}
                                subtitle={translate(`${TEXTS}.typeInputSubtitle`)}
                                rightLabel={translate('common.required')}
                                choices={typeChoices}
                                onInputChange={(chosen) => chosen !== type && changeType(name, chosen)}
                            />
                            {type === DATE && (
                                <SettingRow label={translate('common.initialValue')} value={translate('common.currentDate')} />
                            )}
                            {type === LIST && (
                                <SettingRow
                                    label={translate(`${TEXTS}.listValues`)}
                                    value={listValues.join(', ')}
                                    numberOfLinesTitle={5}
                                    route={valuesRoute}
                                />
                            )}
                            {type === LIST && enabledValues.length > 0 && (
                                <InputWrapper
                                    {...input}
                                    inputID="initialValue"
                                    InputComponent={InitialListValueSelector}
                                    values={enabledValues}
                                />
                            )}
                        </View>
                        {(type === TEXT || type === FORMULA) && (
                            <InputWrapper
                                {...input}
                                inputID="initialValue"
                                InputComponent={TextInput}
                                label={translate('common.initialValue')}
                                hint={translate(`${TEXTS}.initialValueInputSubtitle`)}
                            />
                        )}
                    </>
                )}
            </FormProvider>
        </WorkspacePane>
    );
}
