import type {ImageAsset} from '@src/assets/icons';
import type {MenuItemProps} from '@src/components/lists/MenuItem';
import type {PlainTranslationPath} from '@src/languages/types';

/** One entry of the menus of the account tab. */
export interface SettingsMenuItem extends Pick<
    MenuItemProps,
    'brickRoadIndicator' | 'badgeText' | 'badgeSuccess' | 'iconRight' | 'shouldShowRightIcon'
> {
    /** Key of the title; it tells the entries apart too. */
    translationKey: PlainTranslationPath;
    icon: ImageAsset;
    action: () => void;
    /** The screen beside the sidebar that the entry opens. */
    screenName?: string;
    /** The address behind the entry, for its own menu. */
    link?: string;
}

export interface SettingsMenuSection {
    sectionTranslationKey: PlainTranslationPath;
    items: readonly SettingsMenuItem[];
}
