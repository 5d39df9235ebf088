/*
 * Lets a signed-in person name a teacher or a school principal, keeps a note of it and thanks the
 * sender in a message. Both commands share one function, and the role given to it decides which
 * logins are accepted and how the thanks are worded.
 */
import {escapeText} from '@commonkit/escapeText';
import {Str} from '@commonkit/str';
import {WRITE_COMMANDS} from '@src/constants/commands';
import {allow, refuse, signedIn} from '../../access';
import {tellFromValetor} from '../../chats/tellFromValetor';
import {timeNow} from '../../store/clock';
import type {Call, Handlers} from '../../Command';

/** Notes whom the sender has named, and tells the sender so. The service sends no mail, and says that too. */
const introduce = (role: 'teacher' | 'school principal') => (call: Call<'firstName' | 'lastName' | 'partnerUserID'>) => {
    const {service, change, accountID, text} = call;
    const {accounts} = service;
    const name = Str.joinNames(text('firstName'), text('lastName'));
    const login = accounts.normalize(text('partnerUserID'));
    const address = Str.removeSMSDomain(login);
    // A phone number will do for a teacher, while a principal needs an email address.
    const isReachable = Str.isSMSLogin(login) ? role === 'teacher' && Str.isValidE164Phone(address) : Str.isValidEmail(login);
    if (!name || !isReachable || accounts.find(login) === accountID) {
        refuse('Nobody else is named');
    }
    // The key joins sender and login, so naming the same login again lands on the same note.
    change.note(`chalkwing_${accountID}_${login}`, {role, name, login, created: timeNow()});
    const thanks = `Thank you! I've noted ${name} (${address}) as a ${role} for Chalkwing. In this trial nobody writes to them.`;
    // The name was typed by the sender and goes into HTML, hence the escaping.
    tellFromValetor(call, accountID, escapeText(thanks));
};

export const chalkwingHandlers: Handlers = {
    [WRITE_COMMANDS.REFER_CHALKWING_VOLUNTEER]: allow(signedIn, introduce('teacher')),
    [WRITE_COMMANDS.ADD_SCHOOL_PRINCIPAL]: allow(signedIn, introduce('school principal')),
};
