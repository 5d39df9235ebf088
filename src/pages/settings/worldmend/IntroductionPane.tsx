/*
 * Draws the form shared by IntroSchoolPrincipalPage and KnowATeacherPage, which differ in texts,
 * form ID and readLogin. Submitting remembers the login and sends the introduction. Once the
 * stored form names that same login as introduced, the support chat opens. Leaving the pane clears
 * the introduction.
 */
import {useEffect, useState} from 'react';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import type {PlainTranslationPath} from '@src/languages/types';
import {clearIntroduction, introduceToChalkwing} from '@src/libs/actions/people/chalkwing';
import type {IntroductionFormID} from '@src/libs/actions/people/chalkwing';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import {getDisplayNameError} from '@src/libs/validation/nameErrors';
import {SettingsPane} from '../SettingsPane';

/**
 * The order here is the order of the inputs on the screen, and the labels record must have a text
 * for each name.
 */
const FIELDS = ['firstName', 'lastName', 'partnerUserID'] as const;

interface IntroductionPaneProps {
    formID: IntroductionFormID;
    title: PlainTranslationPath;
    explanation: PlainTranslationPath;
    labels: Record<(typeof FIELDS)[number], PlainTranslationPath>;
    /** The login in what was typed, or what is wrong with it. */
    readLogin: (typed: string) => {login: string} | {error: PlainTranslationPath};
}

/**
 * A name of blanks alone counts as missing; any other goes on to getDisplayNameError.
 */
const getNameError = (name: string) => (name.trim() ? getDisplayNameError(name) : 'common.error.fieldRequired');

/** Asks who somebody is and how to reach them. The support agent's chat then tells what happens next. */
export function IntroductionPane({formID, title, explanation, labels, readLogin}: IntroductionPaneProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {email = ''} = useCurrentUserPersonalDetails();
    const [logins] = useLodex(LODEXKEYS.LOGIN_LIST);
    const [form] = useLodex(formID);
    // The answer to an earlier introduction may have come after its pane was closed.
    const [sentLogin, setSentLogin] = useState<string>();
    // Without the test of sentLogin, a fresh pane would compare undefined with undefined, count as
    // done and open the chat at once.
    const isDone = !!sentLogin && form?.introducedLogin === sentLogin;
    useEffect(() => {
        if (isDone) {
            navigateToValetorChat(true);
        }
    }, [isDone]);
    // The cleanup runs on unmount, and also for the old ID if formID changes.
    useEffect(() => () => clearIntroduction(formID), [formID]);

    const getLoginError = (typed: string) => {
        const result = readLogin(typed.trim());
        if ('error' in result) {
            return result.error;
        }
        // Nobody can introduce themselves: both the current email and every key of the login list
        // are refused. The comparison uses the login from readLogin, so typing one's own email in
        // capitals does not get past it.
        return result.login === email || logins?.[result.login] ? 'chalkwingPage.error.tryDifferentEmail' : undefined;
    };
    return (
        <SettingsPane testID={formID} title={translate(title)} explanation={translate(explanation)}>
            <FormProvider
                formID={formID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.submit')}
                validate={({firstName, lastName, partnerUserID}) => ({
                    firstName: getNameError(firstName),
                    lastName: getNameError(lastName),
                    partnerUserID: getLoginError(partnerUserID),
                })}
                onSubmit={({firstName, lastName, partnerUserID}) => {
                    // The form holds the text as typed, so it is read again to get the normalised
                    // login. Validation has used the same readLogin on the same trimmed text; the
                    // check for login mainly narrows the type.
                    const result = readLogin(partnerUserID.trim());
                    if ('login' in result) {
                        // Must be the very login that is sent, since isDone waits for the stored
                        // form to name it.
                        setSentLogin(result.login);
                        introduceToChalkwing(formID, {firstName: firstName.trim(), lastName: lastName.trim(), partnerUserID: result.login});
                    }
                }}
            >
                <View style={styles.gap4}>
                    {FIELDS.map((field) => (
                        <InputWrapper
                            key={field}
                            formID={formID}
                            InputComponent={TextInput}
                            inputID={field}
                            label={translate(labels[field])}
                            autoFocus={field === 'firstName'}
                            spellCheck={false}
                        />
                    ))}
                </View>
            </FormProvider>
        </SettingsPane>
    );
}
