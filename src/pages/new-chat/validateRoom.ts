/*
 * Checks the values of the room form and returns an error for each field that fails. Values that
 * are missing count as empty strings, so a form that was never touched can be checked too.
 */
import type {FormErrorsOf, FormValuesOf} from '@src/components/forms/Form';
import CONST from '@src/constants/CONST';
import type LODEXKEYS from '@src/constants/LODEXKEYS';
import {translateLocal} from '@src/libs/formats/Localize';
import {getParsedCommentLength} from '@src/libs/reports/ReportUtils';
import type {Reports} from '@src/libs/reports/ReportUtils';
import {getRoomNameError} from '@src/libs/reports/roomNames';

type FormID = typeof LODEXKEYS.FORMS.NEW_ROOM_FORM;

const tooLong = (length: number, limit: number) => translateLocal('common.error.characterLimitExceedCounter', {length, limit});

/** What keeps a room from being created. */
export function validateRoom(
    {roomName = '', reportDescription = '', policyID = ''}: Partial<FormValuesOf<FormID>>,
    reports: Reports | undefined,
): FormErrorsOf<FormID> {
    const nameError = getRoomNameError(roomName, policyID, reports);
    const descriptionLength = getParsedCommentLength(reportDescription, {policyID});
    const {MAX_LENGTH} = CONST.REPORT_DESCRIPTION;
    // Spreading undefined or false adds no key, so valid values give an empty object. A
    // description exactly MAX_LENGTH long passes; one more character adds an error that names both
    // numbers.
    return {
        ...(nameError && {roomName: nameError}),
        ...(descriptionLength > MAX_LENGTH && {reportDescription: tooLong(descriptionLength, MAX_LENGTH)}),
        ...(!policyID && {policyID: translateLocal('newRoomPage.pleaseSelectWorkspace')}),
    };
}
