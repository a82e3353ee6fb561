import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Foot, Page, SaveButton, SideButton, type LoadedRecord } from '@/components/SharedComponents';
import { TextStyles } from '@/theme';

type Props<Data> = {
  document: LoadedRecord<Data>;
  /** The `SideStep` buttons and the next `MainStep`. */
  foot: (data: Data) => ReactNode;
  /** Rendered only while there is a document, so an open editor or dialog unmounts with it. */
  children: (data: Data) => ReactNode;
};

/** Detail page of an order, purchase or return. */
export function DocumentPage<Data>({ document, foot, children }: Props<Data>) {
  const { data } = document;
  return (
    <Page record={document} foot={data && <Foot>{foot(data)}</Foot>}>
      {data && children(data)}
    </Page>
  );
}

type Step = { title: string; onPress: () => void; disabled?: boolean };

export const MainStep = (step: Step) => <SaveButton {...step} containerStyle={styles.step} />;

export const SideStep = ({ icon, ...step }: Step & { icon: string }) => (
  <SideButton
    {...step}
    iconBefore={{ name: icon, container: styles.icon }}
    textStyle={TextStyles.semiBold}
    containerStyle={styles.step}
  />
);

const styles = StyleSheet.create({
  // Wider for a longer text, as three of them are narrow on a phone.
  step: { flexGrow: 1, flexShrink: 1, height: 44 },
  icon: { width: 28 },
});
