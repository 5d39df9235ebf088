/*
 * Asks for the email addresses of other directors and hands them to the caller, who sends the
 * request. How many directors are needed and whether the user is one of them decide between one
 * field and two, and under which id a single address is kept. TextFieldsStep gets isLoading as a
 * boolean here, so the form is not enabled offline.
 */
import {Str} from '@commonkit/str';
import {textOf} from '@src/components/forms/Questions';
import type {Answers} from '@src/components/forms/Questions';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {TextFieldsStep} from '../questions/askFields';
import type {TextField} from '../questions/askFields';
import {FORM_ID, IDS} from '../step';

interface EnterEmailProps {
    companyName: string;
    needsTwoDirectors: boolean;
    isUserDirector: boolean;
    isLoading: boolean;
    draft: Answers;
    onSubmit: (emails: Answers) => void;
}

/** Asks for the addresses of the directors who are still needed. */
export function EnterEmail({companyName, needsTwoDirectors, isUserDirector, isLoading, draft, onSubmit}: EnterEmailProps) {
    const {translate} = useLocalize();
    const [session] = useLodex(LODEXKEYS.SESSION);
    // A user who is a director fills one of the two places, so a single address is left to ask
    // for.
    const asksForTwo = needsTwoDirectors && !isUserDirector;
    const label = translate('common.email');

    const email = (id: string, ending = ''): TextField => ({
        id,
        label: `${label}${ending}`,
        inputMode: 'email',
        // Capitals don't count when the two addresses are compared. Only the second field reports
        // that they are equal, so the message doesn't appear twice.
        getError: (text, emails) => {
            const address = text.toLowerCase();
            if (id === IDS.SECOND_SIGNER_EMAIL && address === textOf(emails, IDS.SIGNER_EMAIL).toLowerCase()) {
                return 'signerInfoStep.error.emailsMustBeDifferent';
            }
            // Nobody asks themselves
            return (!Str.isValidEmail(address) || address === session?.email) && 'bankAccount.error.email';
        },
    });
    // Matters only when one field is shown. If two directors are needed, the user is the first, so
    // the other's address goes under the second id; if one is needed, it goes under the first.
    const onlyID = needsTwoDirectors ? IDS.SECOND_SIGNER_EMAIL : IDS.SIGNER_EMAIL;
    return (
        <TextFieldsStep
            formID={FORM_ID}
            title={translate(asksForTwo ? 'signerInfoStep.enterTwoEmails' : 'signerInfoStep.enterOneEmail', {companyName})}
            note={asksForTwo ? undefined : translate('signerInfoStep.regulationRequiresOneMoreDirector')}
            fields={asksForTwo ? [email(IDS.SIGNER_EMAIL, ' 1'), email(IDS.SECOND_SIGNER_EMAIL, ' 2')] : [email(onlyID)]}
            values={draft}
            isEditing={false}
            isLoading={isLoading}
            onSubmit={onSubmit}
        />
    );
}
