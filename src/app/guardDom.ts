/**
 * Browser translation and extensions move DOM nodes that React manages. `removeChild` and
 * `insertBefore` then throw, which would crash the app, so they log an error instead.
 */
export function guardDom(): void {
  const { removeChild, insertBefore } = Node.prototype;

  Node.prototype.removeChild = function removeOwnChild<Child extends Node>(
    this: Node,
    child: Child,
  ) {
    if (child.parentNode === this) return removeChild.call(this, child) as Child;
    console.error('Cannot remove a child from a different parent', child, this);
    return child;
  };

  Node.prototype.insertBefore = function insertBeforeOwnChild<Child extends Node>(
    this: Node,
    child: Child,
    reference: Node | null,
  ) {
    if (!reference || reference.parentNode === this) {
      return insertBefore.call(this, child, reference) as Child;
    }
    console.error('Cannot insert before a reference node from a different parent', reference, this);
    return child;
  };
}
