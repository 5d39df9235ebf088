/*
 * Holds the Italian texts for handing a workspace over to a new owner: the prompt, the success and
 * error messages, and the notice shown when an unpaid card balance blocks the transfer.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const changeOwner = {
    changeOwnerPageTitle: 'Trasferisci proprietario',
    errorDescription:
        '<muted-text><centered-text>Si è verificato un problema durante il trasferimento della proprietà di questo spazio di lavoro. Riprova o <valetor-link>contatta Valetor</valetor-link> per assistenza.</centered-text></muted-text>',
    errorTitle: 'Ops! Non così in fretta...',
    hasFailedSettlementsButtonText: 'Capito',
    // The email is that of the person with the overdue balance, whom the reader must ask to write
    // in. The support address comes from CONST, so it is not retyped here.
    hasFailedSettlementsText: ({email}) =>
        `Non puoi trasferire la proprietà perché ${email} ha un saldo scaduto della Tallivo Card. Chiedi a questa persona di scrivere a ${CONST.EMAIL.VALETOR} per risolvere il problema. Dopodiché potrai trasferire la proprietà di questo spazio di lavoro.`,
    hasFailedSettlementsTitle: 'Impossibile trasferire la proprietà',
    // Order matters: the workspace comes first, then the owner being replaced.
    prompt: ({workspaceName, owner}) => `Subentrerai in ${workspaceName} a ${owner}, che resterà amministratore.`,
    successDescription: 'Ora sei il proprietario di questo spazio di lavoro.',
    successTitle: 'Woohoo! Tutto pronto.',
} satisfies TranslationTable['workspace']['changeOwner'];
