import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BoxNumberInventory,
  MainButton,
  Page,
  SideButton,
  useSingleFlight,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ActionResult } from '@/services/factories';
import type { ScreenName } from '@/services/NavigationService';
import type { Id } from '@/state/records';
import { SPACE, TextStyles, WHITE } from '@/theme';

type Post = { title: string; send: (id: Id) => Promise<{ status: boolean }> };

type Props<Document> = {
  view: Extract<ScreenName<'INVENTORY_NAVIGATOR'>, `${string}_VIEW_SCREEN`>;
  read: (id: Id) => Promise<ActionResult<Document>>;
  status: (document: Document) => ComponentProps<typeof BoxNumberInventory>;
  onDownload: (document: Document) => unknown;
  /** Shows the download in the status box, without the button row. */
  isCompact?: boolean;
  /** False once the document cannot be posted, or without the right. */
  postOf?: (document: Document) => Post | false;
  children: (document: Document) => ReactNode;
};

/** A read-only stock document: status, download, and the post button where it has one. */
export function StockDocumentView<Document extends { trans_no: string }>(props: Props<Document>) {
  const { id } = useParams('INVENTORY_NAVIGATOR', props.view);
  const record = useRecord<Document>(() => props.read(id), { key: id, onFocus: true });
  const document = record.data;
  const [download, isLoading] = useSingleFlight(() => document && props.onDownload(document));
  const post = document && props.postOf?.(document);
  return (
    <Page record={record}>
      {document && (
        <>
          <BoxNumberInventory
            number={document.trans_no}
            {...props.status(document)}
            withDownload={props.isCompact}
            downloadAction={() => void download()}
          />
          {!props.isCompact && (
            <View style={styles.buttons}>
              <SideButton
                title={language.modGlobal.download}
                disabled={isLoading}
                onPress={() => void download()}
                textStyle={TextStyles.bold}
                containerStyle={styles.download}
              />
              {post && <PostButton {...post} id={id} />}
            </View>
          )}
          {props.children(document)}
        </>
      )}
    </Page>
  );
}

function PostButton({ id, title, send }: Post & { id: Id }) {
  const stack = useStack('INVENTORY_NAVIGATOR');
  const [post, isPosting] = useSingleFlight(async () => {
    const { status } = await send(id);
    if (status) stack.goBack();
  });
  return (
    <MainButton
      title={title}
      iconBefore={{ name: 'plus', color: WHITE, container: styles.icon }}
      textStyle={TextStyles.boldWhite}
      disabled={isPosting}
      onPress={() => void post()}
      containerStyle={styles.post}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: SPACE.m },
  download: { flex: 2, height: 44 },
  post: { flex: 3, height: 44 },
  icon: { width: 26 },
});
