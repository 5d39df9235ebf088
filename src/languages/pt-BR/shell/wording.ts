const ROLES: Partial<Record<string, string>> = {admin: 'administrador', member: 'membro', user: 'membro'};

const RESERVATIONS: Partial<Record<string, string>> = {flight: 'voo', air: 'voo', car: 'carro', train: 'trem', rail: 'trem'};
/** "Ana", "Ana e Bia", "Ana, Bia e Caio". */
function joinNames(names: readonly string[]) {
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} e ${names.at(-1)}`;
}

function roleName(role: string) {
    return ROLES[role] ?? role;
}

function reservationName(type: string) {
    return RESERVATIONS[type] ?? type;
}
export {joinNames, reservationName, roleName};
