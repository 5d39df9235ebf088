function joinNames(names: readonly string[]) {
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} et ${names.at(-1)}`;
}
export {joinNames};
