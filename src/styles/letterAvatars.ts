import {colors} from './colors';

/** Grounds and inks of avatars that show a letter. */
export const letterAvatars = [
    {backgroundColor: colors.blue700, fillColor: colors.blue100},
    {backgroundColor: colors.green700, fillColor: colors.green100},
    {backgroundColor: colors.pink700, fillColor: colors.pink100},
    {backgroundColor: colors.ice700, fillColor: colors.ice100},
    {backgroundColor: colors.productDark600, fillColor: colors.productDark900},
    {backgroundColor: colors.yellow700, fillColor: colors.yellow200},
    {backgroundColor: colors.blue200, fillColor: colors.blue800},
    {backgroundColor: colors.green200, fillColor: colors.productLight900},
    {backgroundColor: colors.pink200, fillColor: colors.pink800},
    {backgroundColor: colors.tangerine200, fillColor: colors.tangerine800},
    {backgroundColor: colors.yellow300, fillColor: colors.yellow800},
    {backgroundColor: colors.productLight600, fillColor: colors.productLight900},
] as const;
