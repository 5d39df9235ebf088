/** Room for a telephone's own buttons: a desktop has none. */
export function NavigationBar() {
    return null;
}
