/** Goes through every member of a list on its way, or through the one that a number names. */
function putNull(value: unknown, path: string[]) {
  const [name = '', ...rest] = path;
  if (typeof value !== 'object' || value === null) return;
  const fields = value as Record<string, unknown>;
  if (Array.isArray(value) && !/^\d+$/.test(name)) value.forEach((member) => putNull(member, path));
  else if (rest.length > 0) putNull(fields[name], rest);
  else if (name in fields) fields[name] = null;
}

/** A JSON answer with null at each of the paths, such as "data.customerBill.remainingAmount". */
export function withHoles(json: string, paths: string[]) {
  const answer: unknown = JSON.parse(json);
  paths.forEach((path) => putNull(answer, path.split('.')));
  return JSON.stringify(answer);
}
