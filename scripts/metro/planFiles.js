/** A request costs about as much as this many bytes, so a smaller file is worth joining to another. */
const REQUEST = 8_000;

/** All that a module needs in order to run, but for what is `known` already. */
function reach(modules, start, known = new Set()) {
  const found = new Set(known.has(start) ? [] : [start]);
  for (const id of found) {
    for (const next of modules.get(id).needs) if (!known.has(next)) found.add(next);
  }
  return found;
}

/** The modules that are wanted by the very same parts go together. */
function groupByUsers(modules, parts, first) {
  const usersOf = new Map();
  for (const part of parts) {
    for (const id of reach(modules, part, first))
      usersOf.set(id, [...(usersOf.get(id) ?? []), part]);
  }
  const groups = new Map();
  for (const [id, users] of usersOf) {
    const group = groups.get(String(users)) ?? { ids: [], size: 0, users: new Set(users) };
    group.ids.push(id);
    group.size += modules.get(id).size;
    groups.set(String(users), group);
  }
  return [...groups.values()];
}

/** What joining two files saves in requests, less the bytes that parts would then load in vain. */
function gainOfJoining(one, other) {
  let common = 0;
  for (const user of one.users) if (other.users.has(user)) common += 1;
  const waste = one.size * (other.users.size - common) + other.size * (one.users.size - common);
  return common * REQUEST - waste;
}

function joinSmallFiles(groups) {
  const waiting = [...groups];
  const files = [];
  while (waiting.length > 0) {
    const file = waiting.sort((a, b) => b.size - a.size).pop();
    const gains = waiting.map((other) => gainOfJoining(file, other));
    const best = Math.max(0, ...gains);
    if (best === 0) {
      files.push(file);
      continue;
    }
    const partner = waiting[gains.indexOf(best)];
    partner.ids.push(...file.ids);
    partner.size += file.size;
    file.users.forEach((user) => partner.users.add(user));
  }
  return files;
}

/**
 * Divides the modules of an app into what it starts with and files that are loaded later. Each of
 * those names its `users`: the modules behind an `import()` that cannot run without it.
 *
 * @param modules by id: `size`, the ids that it `needs` at once and those that it `loadsLater`
 */
function planFiles(modules, entries) {
  const first = new Set(entries.flatMap((entry) => [...reach(modules, entry)]));
  const parts = new Set([...modules.values()].flatMap(({ loadsLater }) => loadsLater));
  return { first, files: joinSmallFiles(groupByUsers(modules, parts, first)) };
}

/** Deals modules out evenly to as few files as keep each near or below `most` bytes. */
function divide(modules, ids, most) {
  const total = ids.reduce((sum, id) => sum + modules.get(id).size, 0);
  const count = Math.ceil(total / most);
  const files = Array.from({ length: count }, () => []);
  let dealt = 0;
  for (const id of ids) {
    files[Math.floor((dealt * count) / total)].push(id);
    dealt += modules.get(id).size;
  }
  return files.filter((file) => file.length > 0);
}

module.exports = { divide, planFiles };
