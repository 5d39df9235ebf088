import type {RunningService} from '../../service';
import {oneOf} from './chance';
import {openMember} from './openMember';
import type {Member, Steps} from './openMember';

/** Somebody comes to the company, with two addresses of which either can be the one that they are known by. */
export async function hire(running: RunningService, login: string): Promise<Member> {
    const member = await openMember(running, login);
    const {service, world} = running;
    const other = login.replace('@', '@home.');
    world.change((change) => {
        service.accounts.changePrivate(change, member.accountID, {secondaryLogins: [other]});
        change.mergeOwn(member.accountID, 'userWallet', {tierName: 'GOLD'});
        change.mergeOwn(member.accountID, 'loginList', {[other]: {partnerUserID: other, validatedDate: '2026-01-01 00:00:00'}});
    });
    return member;
}

/** Somebody is known by their other address from now on. */
export function changeAddress(member: Member): Steps {
    const others = Object.keys(member.Lodex.getCached('loginList') ?? {}).filter((login) => login !== member.login);
    return others.length > 0 ? {changeAddress: () => member.setContactMethodAsDefault(oneOf(others), member.formatPhoneNumber)} : {};
}

/** Whether the page for it lets somebody close their account. */
export const canQuit = (member: Member) =>
    !member.Lodex.getCached('userWallet')?.currentBalance &&
    !member.findReasonToStay(Object.values(member.Lodex.getCached('policy_') ?? {}), member.login);
