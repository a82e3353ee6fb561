import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '@/app/App';
import { secure } from '@/platform/secure';
import { withSettings } from '@/platform/settings';
import { storage } from '@/platform/storage';
import { configure } from '@/services/config';
import { NavigationService } from '@/services/NavigationService';
import { sampleFor, storeFor } from '../../e2e/samples';
import { outside, signIn } from '../../local-service/testing/client';
import { serveFetch } from '../../local-service/testing/fetch';
import { settle } from './time';
import type { Node } from './tree';

export type Route = { navigator: string; name: string; within?: string; isFranchisor?: boolean };

/** The local service behind `fetch`, shared by the tests of one file. */
export const service = serveFetch();

const send = outside(service.db, signIn(service.db).access_token);
const read = (path: string) => send('GET', path).body.data;

/** Starts the app in English on a device that remembers no session. */
export async function launch() {
  await storage.set('INTRODUCED', 'true');
  await storage.set('language', '"en"');
  withSettings(configure);
  render(<App />);
  await settle();
}

/** Starts the app on a device that remembers the owner's session and this store. */
export async function launchSignedIn(store = 'kopi-senja') {
  const stores: { url_id: string }[] = read('/api/store?per_page=1000');
  await storage.set('store', JSON.stringify(stores.find(({ url_id }) => url_id === store)));
  await secure.set('refresh_token', JSON.stringify(signIn(service.db).refresh_token));
  await launch();
}

/** Makes the route the only one on the stack, with its sample params unless others are given. */
export async function openRoute(route: Route, ownParams?: object) {
  const { navigator, name, within } = route;
  const readInStore = async (path: string) =>
    read(path.startsWith('/api/') ? path : `/api/${storeFor(route)}/admin/v1/en${path}`);
  const target = { screen: name, params: ownParams ?? (await sampleFor(readInStore, navigator, name)) };
  const params = { ...(within ? { screen: within, params: target } : target), animationDisabled: true };
  await act(async () =>
    NavigationService.reset({ index: 0, routes: [{ name: navigator, params }] } as never),
  );
  await settle();
}

/** The root view of a route. A menu entry may carry the same test ID, but has a role. */
export const routeView = (name: string): Node | undefined =>
  screen.queryAllByTestId(name, { includeHiddenElements: true }).findLast(({ props }) => !props.role);

export async function press(node: Node) {
  await act(async () => void fireEvent.press(node));
  await settle();
}

/** Focuses a text input and replaces its text. */
export async function typeInto(input: Node, text: string) {
  await act(async () => void fireEvent(input, 'focus'));
  await act(async () => void fireEvent.changeText(input, text));
  await settle();
}
