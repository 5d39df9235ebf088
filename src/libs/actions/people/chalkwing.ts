/*
 * Sends an introduction from one of two forms and keeps its progress in the record stored under
 * the form's own ID. That ID picks the command as well as the record, which first says that it is
 * loading and then holds either `introducedLogin` or an error.
 */
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {write} from '@src/libs/server/API';
import {requestStates} from '@src/libs/server/API/requestStates';

const {I_KNOW_A_TEACHER_FORM, INTRO_SCHOOL_PRINCIPAL_FORM} = LODEXKEYS.FORMS;

/**
 * The keys also make up `IntroductionFormID`.
 */
const COMMANDS = {
    [I_KNOW_A_TEACHER_FORM]: WRITE_COMMANDS.REFER_CHALKWING_VOLUNTEER,
    [INTRO_SCHOOL_PRINCIPAL_FORM]: WRITE_COMMANDS.ADD_SCHOOL_PRINCIPAL,
};

export type IntroductionFormID = keyof typeof COMMANDS;

/** Names a teacher, or a teacher's principal, to the campaign. The form's record tells how that went. */
export function introduceToChalkwing(formID: IntroductionFormID, person: {firstName: string; lastName: string; partnerUserID: string}) {
    void write(
        COMMANDS[formID],
        person,
        requestStates(formID, {
            optimistic: {isLoading: true, errors: null, introducedLogin: null},
            success: {isLoading: false, introducedLogin: person.partnerUserID},
            failure: {isLoading: false, errors: errorWithTranslationKey('common.genericErrorMessage')},
        }),
    );
}

/**
 * Sets instead of merging, so an earlier error or `introducedLogin` goes too.
 */
export function clearIntroduction(formID: IntroductionFormID) {
    void Lodex.set(formID, null);
}
