import { isValidElement, type ReactNode } from 'react';

/** The words that an element shows, without the tags of bold ones, for reports of what was pressed. */
export function getNodeText(node: ReactNode): string {
  if (typeof node === 'string' || typeof node === 'number') return String(node).replace(/<\/?b>/g, '');
  if (Array.isArray(node)) return node.map(getNodeText).join('');
  return isValidElement<{ children?: ReactNode }>(node) ? getNodeText(node.props.children) : '';
}
