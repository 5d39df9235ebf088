import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** Changes to records that are made by hand. They stay on this computer: no command goes with them. */

export const setDebugData: typeof Lodex.set = (...change) => Lodex.set(...change);

export const mergeDebugData: typeof Lodex.merge = (...change) => Lodex.merge(...change);

export const resetDebugDetailsDraftForm = () => Lodex.set(LODEXKEYS.FORMS.DEBUG_DETAILS_FORM_DRAFT, null);
