/*
 * Reads the stored draft of a new card and turns it into the current step plus the functions that
 * move between steps. Each move is written back with updateIssueNewCardFlow, so the step shown
 * next comes from the store and no local state is kept here.
 */
import CONST from '@src/constants/CONST';
import {useLodex} from '@src/hooks/useLodex';
import {useRule} from '@src/hooks/useRule';
import {updateIssueNewCardFlow} from '@src/libs/actions/cards/tallivoCards';
import {buildCardNameForAssignee} from '@src/libs/cards/CardUtils/cards';
import {getNewCardKey} from '@src/libs/cards/getNewCardKey';
import Navigation from '@src/libs/Navigation/Navigation';
import type {IssueNewCard} from '@src/types/lodex/cards/Card';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {useCardProgramme} from '../useCardProgramme';

const {STEP} = CONST.TALLIVO_CARD;

type Step = ValueOf<typeof STEP>;

/** The numbered steps. An invitation is part of the first. */
const STEP_ORDER: readonly Step[] = [STEP.ASSIGNEE, STEP.CARD_TYPE, STEP.LIMIT_TYPE, STEP.LIMIT, STEP.CARD_NAME, STEP.CONFIRMATION];

/** Where the issuing of a card stands, and the ways on from there. */
export function useIssueFlow() {
    const consult = useRule();
    const programme = useCardProgramme();
    const {policyID, params, currency} = programme;
    const [flow = {}, {status}] = useLodex(consult(() => getNewCardKey(policyID)));
    const {currentStep, data = {}, isEditing = false, isChangeAssigneeDisabled = false} = flow;
    const step = Object.values(STEP).find((known) => known === currentStep) ?? STEP.ASSIGNEE;
    // A known step that is not in STEP_ORDER gives -1 from indexOf and counts as position 0, so
    // goOn leads from it to STEP_ORDER[1].
    const position = Math.max(STEP_ORDER.indexOf(step), 0);
    // With the assignee fixed, the card type becomes the first step: its position 1 gives
    // stepNumber 0, and goBack from it leaves the flow.
    const firstPosition = isChangeAssigneeDisabled ? 1 : 0;
    // While editing, next is ignored and the move ends at the confirmation, which also ends the
    // editing.
    const moveTo = (next: Step | undefined, answer?: IssueNewCard['data']) =>
        updateIssueNewCardFlow({policyID, step: isEditing ? STEP.CONFIRMATION : next, data: answer, isEditing: false});
    const goOn = (answer: IssueNewCard['data']) => moveTo(STEP_ORDER[position + 1], {...answer, currency});
    return {
        ...programme,
        flow,
        isLoading: status === 'loading',
        data,
        isEditing,
        step,
        stepNumber: position - firstPosition,
        goOn,
        /** A card that was called after another holder is called after this one. */
        chooseHolder: (assigneeEmail: string) => {
            // A title typed by hand differs from the built name and is kept.
            const isNamedAfterHolder = !!data.cardTitle && data.cardTitle === buildCardNameForAssignee(data.assigneeEmail);
            const cardTitle = isNamedAfterHolder ? buildCardNameForAssignee(assigneeEmail) : data.cardTitle;
            goOn({assigneeEmail, cardTitle, invitingMemberEmail: undefined});
        },
        goBack: () => (isEditing || position > firstPosition ? moveTo(STEP_ORDER[position - 1]) : Navigation.goBack(params.backTo)),
        edit: (edited: Step) => updateIssueNewCardFlow({policyID, step: edited, isEditing: true}),
    };
}
