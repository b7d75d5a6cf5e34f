/** "jabodetabek" is shown as "Jabodetabek". */
export const groupName = (groupId: string) =>
  groupId.charAt(0).toUpperCase() + groupId.slice(1).toLowerCase();
