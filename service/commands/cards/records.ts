/**
 * A card stands in its fund's list, which the workspace's admins see, and once more in its holder's own "cardList".
 * What nobody may see stands in the service's notes.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Card} from '@src/types/lodex/cards/Card';
import {refuse, over, when} from '../../access';
import {cardsIn, cardsOf, changeCard, formerCardOf, isInUse, listKey, policyOf, type Books} from '../../books';
import type {Answer, Call} from '../../Command';
import {fundState} from '../../store/state';
import type {World} from '../../store/World';
import {memberLogin} from '../workspaces/values';
import type {StoredPolicy} from '../workspaces/workspace';

const {CARD_LIST} = LODEXKEYS;
const {BANK, LIMIT_TYPES} = CONST.TALLIVO_CARD;
const LAST_ID = 'lastCardID';
/** The seed's cards have lower IDs. */
const FIRST_ID = 90_000_000;

export {cardsOf, changeCard, isInUse, listKey} from '../../books';

export const fundOf = (world: World, policyID: string) => policyOf(world, policyID)?.workspaceAccountID ?? refuse('No cards here');
export const policyIDOfFund = (world: World, fundID: number | string | undefined) => world.index.funds.get(Number(fundID))?.policyID ?? '';
export const domainNameOf = (policyID: string) => `tallivo-policy${policyID.toLowerCase()}.tlvo`;

export const cardsHeldBy = (world: World, accountID: number) => cardsIn(world.view(accountID, CARD_LIST));
export const cardsOfFund = (world: World, fundID: number) =>
    world.vault.entries('shared', listKey(fundID, '')).flatMap(([, list]) => cardsIn(list));

/** The maker's own cards that somebody has or is about to get. */
export const ownCardsInUse = (world: World, fundID = 0) => cardsOf(world, fundID, BANK).filter(isInUse);

/** Whether a card's limit renews as expenses are approved, so that approvals have to stay. */
export const needsApprovals = (world: World, fundID: number | undefined) =>
    ownCardsInUse(world, fundID).some(({nameValuePairs}) => nameValuePairs?.limitType === LIMIT_TYPES.SMART);

export function findCard(world: World, cardID: number | string): Card | undefined {
    return cardsIn(world.shared(world.index.listOfCard.get(`${cardID}`) ?? '')).find((card) => card.cardID === Number(cardID));
}

/** The card that has paid an expense, also when it was taken back since. */
export const findPayingCard = (world: World, cardID: number) => findCard(world, cardID) ?? formerCardOf(world, cardID);

/** The card that a command names. */
export const cardOf = ({service, text}: Call<'cardID'>) => findCard(service.world, text('cardID')) ?? refuse('No such card');

/** Higher than every ID before it. */
export function newCardID({service, change}: Books): number {
    const cardID = (Number(service.world.vault.read('service', LAST_ID)) || FIRST_ID) + 1;
    change.note(LAST_ID, cardID);
    return cardID;
}

export const addCard = (books: Pick<Books, 'change'>, card: Card) => changeCard(books, card, card);

/** The member who gets a new card. Admins name newcomers as they invited them, which may be by a second login. */
export function memberNamed({accounts}: Call['service'], policy: StoredPolicy, login: string): number {
    const accountID = accounts.find(login) ?? refuse('No such person');
    memberLogin(policy, accounts.loginOf(accountID));
    return accountID;
}

/** The reply to a page that shows a workspace's cards. */
export const sendFund = ({service, accountID, text}: Call<'policyID'>): Answer => ({
    lodexData: fundState(service.world, accountID, text('policyID')),
});

export const adminOfFund = <Name extends string>(field: Name) =>
    when<Name>(({service, accountID, text}) => service.world.adminsOfFund(Number(text(field))).has(accountID));

export const managesCard = over('cardID', ({service: {world}, accountID}, id) =>
    world.adminsOfFund(Number(findCard(world, id)?.fundID)).has(accountID),
);

export const holdsCard = over('cardID', ({service, accountID}, id) => findCard(service.world, id)?.accountID === accountID);
