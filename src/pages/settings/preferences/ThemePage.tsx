/*
 * Offers the themes in the order of THEMES and passes the pick straight to saveThemePreference,
 * with no check for an unchanged value and no navigation here.
 */
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {saveThemePreference} from '@src/libs/actions/people/UserAccountActions';
import {ChoicePane} from '../ChoicePane';
import {THEMES} from './themes';

/** The colours of the client. */
export default function ThemePage() {
    const {translate} = useLocalize();
    // The fallback applies only while nothing is stored; a stored value is passed on as it is.
    const [theme = CONST.THEME.DEFAULT] = useLodex(LODEXKEYS.PREFERRED_THEME);
    return (
        <ChoicePane
            testID="ThemePage"
            title={translate('themePage.theme')}
            explanation={translate('themePage.chooseThemeBelowOrSync')}
            choices={THEMES.map((value) => ({value, text: translate(`themePage.themes.${value}.label`)}))}
            value={theme}
            onSelect={saveThemePreference}
        />
    );
}
