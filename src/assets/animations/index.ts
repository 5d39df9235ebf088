/*
 * Lists the Lottie animations, each with its drawn size and, for some, a ground colour. The
 * documents stay out of the importing module: each is behind a dynamic import that runs only when
 * `file` is called. Size and colour are plain values, so a screen can lay out the space before the
 * document has arrived.
 */
import {colors} from '@src/styles/colors';
import {variables} from '@src/styles/variables';

export interface Animation {
    /** Fetches the animation's Lottie document. */
    file: () => Promise<{default: object}>;
    /** The size it was drawn at. */
    w: number;
    h: number;
    /** The colour it is meant to stand on. */
    backgroundColor?: string;
}

/**
 * Returns its argument untouched and exists for the types. `Name` is inferred from the keys, so
 * each entry is checked against `Animation` while the exact names are kept, and asking for an
 * unknown one fails to compile. Annotating the constant as a record of strings would lose that.
 */
function defineAnimations<Name extends string>(animations: Record<Name, Animation>): Record<Name, Animation> {
    return animations;
}

/** Every animation by name. A screen hands an entry to `AnimationView` as it is. */
export const LottieAnimations = defineAnimations({
    Abracadabra: {file: () => import('./Abracadabra.json'), w: 375, h: 400},
    FastMoney: {file: () => import('./FastMoney.json'), w: 375, h: 240},
    Fireworks: {file: () => import('./Fireworks.json'), w: 360, h: 360},
    Hands: {file: () => import('./Hands.json'), w: 375, h: 375},
    PreferencesDJ: {file: () => import('./PreferencesDJ.json'), w: 375, h: 240, backgroundColor: colors.blue500},
    ReviewingBankInfo: {file: () => import('./ReviewingBankInfo.json'), w: 280, h: 280},
    WorkspacePlanet: {file: () => import('./WorkspacePlanet.json'), w: 375, h: 240, backgroundColor: colors.pink800},
    Worldmend: {file: () => import('./Worldmend.json'), w: 375, h: 240},
    Safe: {file: () => import('./Safe.json'), w: 625, h: 400, backgroundColor: colors.ice500},
    Magician: {file: () => import('./Magician.json'), w: 853, h: 480},
    Update: {file: () => import('./Update.json'), w: variables.updateAnimationW, h: variables.updateAnimationH},
    Coin: {file: () => import('./Coin.json'), w: 375, h: 240, backgroundColor: colors.yellow600},
    Desk: {file: () => import('./Desk.json'), w: 200, h: 120, backgroundColor: colors.blue700},
    Plane: {file: () => import('./Plane.json'), w: 180, h: 200},
    GenericEmptyState: {file: () => import('./GenericEmptyState.json'), w: 375, h: 240},
    TripsEmptyState: {file: () => import('./TripsEmptyState.json'), w: 375, h: 240},
    BankVault: {file: () => import('./BankVault.json'), w: 375, h: 240},
});
