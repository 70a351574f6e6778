import { useState } from 'react';

import type { Selectable } from '../shared/SelectionList';

/** The users of one list whom the administrator has sent to the other, and those who stay. */
function useMoves<User extends Selectable>(users: User[], isSettled: boolean) {
  const [ids, setIds] = useState<string[]>([]);
  const byId = new Map(users.map((user) => [user.id, user]));
  const moved = ids.flatMap((id) => byId.get(id) ?? []);
  const move = (next: User[]) => setIds(next.map(({ id }) => id));
  // Who has left the list is forgotten, but a list that is away for a reload takes no choice with it.
  if (isSettled && moved.length < ids.length) move(moved);
  const gone = new Set(moved);
  return { moved, staying: users.filter((user) => !gone.has(user)), move };
}

/** Who is to hold an add-on. Only the changes are kept, so the split follows the host's lists whenever they arrive. */
export function useUsersSplit<User extends Selectable>(
  users: User[],
  unassignedUsers: User[],
  isSettled: boolean,
) {
  const inside = useMoves(users, isSettled);
  const outside = useMoves(unassignedUsers, isSettled);
  return {
    kept: inside.staying,
    added: outside.moved,
    release: inside.move,
    add: outside.move,
    isChanged: inside.moved.length + outside.moved.length > 0,
    split: {
      newAssignedUsers: [...inside.staying, ...outside.moved],
      newUnAssignedUsers: [...inside.moved, ...outside.staying],
    },
  };
}
