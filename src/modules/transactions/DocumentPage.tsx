import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Foot,
  LoadSave,
  MainButtonsDisabled,
  Page,
  SaveButton,
  SideButton,
  type OpenDocument,
} from '@/components/SharedComponents';
import { TextStyles } from '@/theme';

type Props<Data> = {
  document: OpenDocument<Data>;
  /** Its `SideStep`s, and the `MainStep` that is next. */
  foot: (data: Data) => ReactNode;
  /** What is open there, such as a field or a question, goes away with its document. */
  children: (data: Data) => ReactNode;
};

/** The page of one order, purchase or return; it tells while a change is on its way. */
export function DocumentPage<Data>({ document, foot, children }: Props<Data>) {
  const { data, isBusy } = document;
  return (
    <View style={styles.page}>
      <LoadSave load={isBusy} />
      <Page
        record={document}
        foot={
          data && (
            <MainButtonsDisabled value={isBusy || document.isStale}>
              <Foot>{foot(data)}</Foot>
            </MainButtonsDisabled>
          )
        }
      >
        {data && children(data)}
      </Page>
    </View>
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
  page: { flex: 1 },
  step: { flex: 1, height: 44 },
  icon: { width: 28 },
});
