/*
 * Gives a workspace a card feed and an accounting connection, and lets its members hand out the
 * cards. `connectOthers` writes the feed into the service, and `handleCards` looks for that feed
 * in a member's own cache, so it offers steps only once the settings have reached the client. Both
 * use the workspace's account ID as the ID of the fund.
 */
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {RunningService} from '../../service';
import {accountsAt, changeFeed} from '../../service/commands/cards/feedRecords';
import {connectedTo} from '../../service/seed/connectedTo';
import {oneOf} from './chance';
import type {Member, Steps} from './openMember';
import {isThere, workspacesOf} from './spending';

const BANK = 'oauth.chase.com';
const RESTRICT = 'corporate';

/** A bank brings a workspace its cards, and an accounting system takes its reports. */
export function connectOthers({world}: RunningService, {id, workspaceAccountID: fundID = 0}: Policy) {
    const feed = {fundID, bank: BANK};
    // The sign-in practically never expires. Divided by 1000, the value can still be multiplied by
    // 1000 without passing the largest safe integer.
    const signIn = {accountList: accountsAt(feed), expiration: Number.MAX_SAFE_INTEGER / 1000};
    const entry = {preferredPolicy: id, liabilityType: RESTRICT};
    world.change((change) => {
        changeFeed({change}, feed, {companyCards: entry, oAuthAccountDetails: signIn});
        change.merge(`policy_${id}`, connectedTo('quickbooksOnline', 'ilse'));
    });
}

/** An admin gives a card to a member, whose charges come with it, or takes it back. */
export function handleCards(member: Member): Steps {
    // Workspaces whose feed this member can't see drop out, and without any the member gets no
    // steps.
    const policies = workspacesOf(member).filter(({workspaceAccountID}) => {
        const feeds = member.Lodex.getCached(`sharedNVP_private_domain_member_${workspaceAccountID ?? 0}`)?.settings;
        return !!feeds?.companyCards?.[BANK];
    });
    if (policies.length === 0) {
        return {};
    }
    const {id, workspaceAccountID: fundID = 0, employeeList = {}} = oneOf(policies);
    // Members still being added or removed, or with a refused change, can't receive a card.
    const holders = Object.keys(employeeList).filter(
        (login) => !employeeList[login]?.pendingAction && !employeeList[login]?.errors && isThere(member, login),
    );
    const cards = member.listCards(member.Lodex.getCached(`cards_${fundID}_${BANK}`)).filter(({pendingAction}) => !pendingAction);
    const free = accountsAt({fundID, bank: BANK}).filter((name) => cards.every(({cardName}) => cardName !== name));
    return {
        ...(free.length > 0 &&
            holders.length > 0 && {
                // Card and holder are drawn when the step is taken, not when it is offered. Both
                // lists were found to be filled, so neither draw comes up empty.
                assignCard: () => {
                    const [number, email] = [oneOf(free), oneOf(holders)];
                    member.assignWorkspaceCompanyCard(id, {
                        bankName: BANK,
                        encryptedCardNumber: number,
                        cardName: 'Card',
                        email,
                        startDate: '',
                    });
                },
            }),
        ...(cards.length > 0 && {takeCard: () => member.unassignWorkspaceCompanyCard(fundID, BANK, oneOf(cards))}),
    };
}
