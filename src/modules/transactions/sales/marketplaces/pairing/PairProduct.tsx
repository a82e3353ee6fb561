/*
 * Lets the user choose a store product for a marketplace product and connects the two. The
 * candidates come from a paged search supplied by the caller, and the chosen one is held in state.
 * That choice replaces the empty picture with its facts, may add a warning and enables the save
 * button. A successful connect goes back, while a failed one leaves the screen and the choice as
 * they are.
 */
import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { ListQuery, StoreProductCandidate } from '@/actions/ServiceFacade';
import {
  Foot,
  FootButton,
  FootSideButton,
  ImageScale,
  InputList,
  Page,
  pickFrom,
  Row,
  Shadowed,
  useSingleFlight,
  usePagedList,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ListResult } from '@/services/factories';
import { IMG_EMPTY_PAIR_MARKETPLACE, SPACE, TextStyles } from '@/theme';
import type { Market } from '../markets';
import { ProductFacts, type Facts } from './ProductFacts';

/**
 * The caller supplies what differs between marketplaces: the search, the texts and the connect
 * call. The screen keeps the choice, the loading state and the navigation.
 */
type Props = {
  market: Market;
  /** The marketplace's product. */
  product: Omit<ComponentProps<typeof ProductFacts>, 'market'>;
  /** Keeps the placeholders up while something besides the candidates loads. */
  isLoading?: boolean;
  search: (query: ListQuery) => Promise<ListResult<StoreProductCandidate>>;
  /**
   * Merged over the default page size of 15, so a per_page given here wins.
   */
  query?: ListQuery;
  searchBy?: (text: string) => ListQuery;
  detailOf: (candidate: StoreProductCandidate) => unknown[];
  factsOf: (candidate: StoreProductCandidate) => Facts;
  /** A warning about the chosen candidate. */
  noticeOf?: (candidate: StoreProductCandidate) => ReactNode;
  saveLabel: string;
  /**
   * Must resolve with status true for the screen to close.
   */
  connect: (candidate: StoreProductCandidate) => Promise<{ status: boolean }>;
};

/** Pairs a marketplace product with one of the store's products. */
export function PairProduct({ market, product, query, searchBy, connect, ...props }: Props) {
  const { goBack } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const candidates = usePagedList(props.search, { query: { per_page: 15, ...query }, searchBy });
  const [chosen, setChosen] = useState<StoreProductCandidate>();
  // Records that the first load is over and is never set back. Later searches can therefore return
  // to the loading phase without replacing the whole page, its input included, with placeholders.
  const [isOpened, setOpened] = useState(false);
  // Setting state while rendering makes React render again at once with the new value, and the
  // isOpened test keeps that from looping. The page opens when neither load is running, so a
  // failed candidate search opens it too.
  if (!isOpened && !props.isLoading && candidates.phase !== 'loading') setOpened(true);

  // Does nothing without a choice. The busy flag covers the whole connect call and disables the
  // button, so the same pair is not sent twice by repeated taps.
  const [save, isSaving] = useSingleFlight(async () => {
    if (chosen && (await connect(chosen)).status) goBack();
  });

  return (
    <Page
      record={{ phase: isOpened ? 'ready' : 'loading', reload: candidates.retry }}
      foot={
        <Foot>
          <FootSideButton title={language.modGlobal.cancel} onPress={goBack} />
          <FootButton
            title={props.saveLabel}
            disabled={!chosen || isSaving}
            onPress={() => void save()}
            color={market.color}
          />
        </Foot>
      }
    >
      <ProductFacts market={market} {...product} />
      <InputList
        {...pickFrom(candidates)}
        placeholder={language.modGlobal.chooseProduct}
        // A product and a variant may have the same id.
        value={chosen && { value: chosen.name }}
        onChange={setChosen}
        renderItem={(option, index, pick) => (
          <Row
            key={`${option.id} ${index}`}
            title={option.name}
            subtitle={option.sku}
            image={option.photo_md}
            right={<Text style={TextStyles.regularSmallGreyDark}>{option.qty}</Text>}
            onPress={() => pick(index, option)}
          />
        )}
      />
      {chosen ? (
        <ProductFacts
          market={market}
          picture={chosen.photo_md}
          name={chosen.name}
          detail={props.detailOf(chosen)}
          facts={props.factsOf(chosen)}
        />
      ) : (
        <Shadowed style={styles.none}>
          <ImageScale source={IMG_EMPTY_PAIR_MARKETPLACE} ratio={0.63} style={styles.picture} />
          <Text style={[TextStyles.regular14GreyDark, styles.text]}>
            {language.modMarketplace.prodNotConnectZmt}
          </Text>
        </Shadowed>
      )}
      {chosen && props.noticeOf?.(chosen)}
    </Page>
  );
}

/**
 * These styles serve the box shown before a choice; the fixed picture width works with its ratio,
 * and the text is centred under it.
 */
const styles = StyleSheet.create({
  none: { alignItems: 'center', gap: SPACE.m, padding: SPACE.l, borderRadius: 10 },
  picture: { width: 180 },
  text: { textAlign: 'center' },
});
