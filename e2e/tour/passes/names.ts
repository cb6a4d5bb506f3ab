/** Runs in the page: finds buttons and links whose names leave the choice between them to the eye. */
export function findNamesakes(): string[] {
  const controls = new Map<string, string[]>();
  for (const [node, { name, role }] of __observer.controls()) {
    if (!/button|link/.test(role)) continue;
    // A name such as "delete" is read with that of its group.
    const group = node.closest('[role="group"][aria-label]')?.ariaLabel;
    const spoken = [role, node.ariaLabel ?? node.innerText, group].join('|');
    controls.set(spoken, [...(controls.get(spoken) ?? []), `${role} "${name}"`]);
  }
  return [...controls.values()]
    .filter((alike) => alike.length > 1)
    .map((alike) => `${alike.length} are called alike: ${alike[0]}`);
}
