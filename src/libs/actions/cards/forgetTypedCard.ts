import {pickBy} from 'es-toolkit';
import Lodex from '@lodex';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** Forgets what was typed for an earlier card. The form's draft also holds refused limits of other cards, which stay. */
export const forgetTypedCard = () =>
    void Lodex.modify(
        LODEXKEYS.FORMS.ISSUE_NEW_TALLIVO_CARD_FORM_DRAFT,
        (draft) => draft && pickBy(draft, (texts) => isRecord(texts) && 'refusedOver' in texts),
    );
