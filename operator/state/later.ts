import type { Customer } from './customer';

/** Something that happens to a customer without anybody's call. */
export type Task = { due: number; run: () => void };

export function later({ tasks }: Customer, seconds: number, run: () => void): void {
  tasks.push({ due: Date.now() + seconds * 1000, run });
}

/** Does what has become due since somebody last looked, in the order in which it was due. */
export function catchUp({ tasks }: Customer): void {
  for (;;) {
    const next = tasks.reduce<Task | undefined>(
      (first, task) => (first && first.due <= task.due ? first : task),
      undefined,
    );
    if (!next || next.due > Date.now()) return;
    tasks.splice(tasks.indexOf(next), 1);
    next.run();
  }
}
