import { screen } from '@testing-library/react-native';

export type Node = typeof screen.root;

/** The native views below a node, without the components between them. */
export const nativeViews = (root: Node = screen.UNSAFE_root): Node[] =>
  root.findAll((node: Node) => typeof node.type === 'string');

const TEXT_VIEWS = /^(Text|TextInput|RNSVGTSpan|RNSVGText)$/;

const ownStrings = (node: Node): string[] =>
  node.children.flatMap((child: Node | string) => {
    if (typeof child === 'string') return [child];
    return typeof child.type === 'string' ? [] : ownStrings(child);
  });

/** Strings outside <Text>: the test renderer accepts them, a device does not draw them. */
export const looseTexts = () =>
  nativeViews()
    .filter((node) => !TEXT_VIEWS.test(String(node.type)))
    .flatMap(ownStrings);
