/*
 * Reads what a drawn node shows, or how it is styled, from its props. A missing node gives
 * undefined, or false from `getButtonDisabled`, so a failed lookup can be passed straight in.
 */
import { isValidElement } from 'react';
import { isRecord } from '@/core/errors/isRecord';
import { getComponent } from './finders';
import type { TestNode } from './runner';

const prop = (name: string) => (node?: TestNode) => node?.props[name];

const styleProp = (name: string) => (node?: TestNode) => {
  const style = node?.props.style;
  return isRecord(style) ? style[name] : undefined;
};

export function getTextValue(node?: TestNode): unknown {
  const children = node?.props.children;
  // A lone child is returned as it is, so a number stays a number. Several are joined, looking one
  // element deep: 'Picked ' and a Span holding 'A' give 'Picked A'.
  if (!Array.isArray(children)) return children;
  return children
    .map((piece) => (isValidElement<{ children?: unknown }>(piece) ? piece.props.children : piece))
    .join('');
}

export function getImageSource(node?: TestNode): unknown {
  const source = node?.props.source;
  // A source with a `uri` is reduced to it, so validators expect the plain string.
  return (isRecord(source) && source.uri) || source;
}

/** The number of stars drawn. */
export function getRatingValue(node?: TestNode): number | undefined {
  const stars = node?.props.children;
  return Array.isArray(stars) ? stars.length : undefined;
}

export const getSkyButtonText = (node?: TestNode) => getTextValue(node && getComponent(node, 'text'));
export const getButtonDisabled = (node?: TestNode) => node?.props.disabled ?? false;
export const getInputTextValue = prop('value');
export const getViewTestId = prop('testID');
export const getFlatListData = prop('data');
export const getModalVisible = prop('visible');
export const getTextColor = styleProp('color');
export const getViewBackgroundColor = styleProp('backgroundColor');
export const getViewBorderColor = styleProp('borderColor');
