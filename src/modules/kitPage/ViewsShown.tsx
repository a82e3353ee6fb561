import { StyleSheet, Text, View } from 'react-native';
import { LOTTIE_WINK } from '@/assets/faces';
import {
  AnimateIn,
  Button,
  ButtonSheet,
  DashedBorder,
  DeleteButton,
  Icon,
  ImageFallback,
  ImageScale,
  Loading,
  Loadmore,
  LoadSave,
  MainButton,
  LottieAnimation,
  PlusButton,
  SaleSummary,
  Shadowed,
  SideButton,
  SkletonView,
  Spinner,
  Touch,
  Vignate,
} from '@/components/SharedComponents';
import { wait } from '@/utils/values';
import { GRAY10, GRAY5, IMG_UPDATE, ORANGE, PRIMARY_COLOR, RED, SPACE, TextStyles } from '@/theme';
import { ChartsShown } from './ChartsShown';
import { Part } from './Part';
import { noop, picture } from './samples';
import { SortingShown } from './SortingShown';
import { StatesShown } from './StatesShown';
import { SurveysShown } from './SurveysShown';
import { TextsShown } from './TextsShown';

const LONG = 'Simpan dan kirim perubahan ke semua toko sekarang juga';

export function ViewsShown() {
  return (
    <>
      <Part name="Button">
        <MainButton title="Simpan" />
        <MainButton title="Simpan" onPress={noop} iconBefore={{ name: 'save', color: '#fff' }} />
        <SideButton title="Batal" onPress={noop} iconAfter={{ name: 'x' }} />
        <PlusButton title="Tambah" onPress={noop} />
        <DeleteButton title="Hapus" onPress={noop} />
        <Touch onPress={noop}>
          <Text style={TextStyles.semiBoldBlueDark}>Touch</Text>
        </Touch>
        <Button title={LONG} disabled isShadow iconBefore={{ name: 'send', color: RED }} />
      </Part>
      <Part name="ButtonSheet">
        <View style={styles.wide}>
          <ButtonSheet title={LONG} onPress={noop} />
          <ButtonSheet title="Simpan" disabled iconBefore={{ name: 'check', color: ORANGE }} />
        </View>
      </Part>
      <Part name="Icon">
        <Icon name="bell" countNotif onPress={noop} label="notification" />
        <Icon name="mail" countNotif={5} />
        <Icon name="mail" countNotif="128" />
        <Icon name="gift" active />
        <Icon name="trash-2" color={RED} label="delete" disabled onPress={noop} />
        <Icon name="edit-2" isShadow size={0} />
        <Icon name="infinity" source="mci" />
        <Icon name="logo-youtube" source="ii" color={RED} size={24} />
      </Part>
      <Part name="DashedBorder">
        <View style={styles.wide}>
          <DashedBorder length={24} color={GRAY5} />
          <DashedBorder color={GRAY10} />
          <DashedBorder length={10} color={PRIMARY_COLOR} height={2} space={6} />
        </View>
      </Part>
      <Part name="Loading, Loadmore, LoadSave">
        <Shadowed style={styles.room}>
          <Loading />
          <LoadSave load />
        </Shadowed>
        <Shadowed style={styles.room}>
          <Loadmore load />
        </Shadowed>
      </Part>
      <Part name="Spinner, LottieAnimation, Appearing">
        <Spinner />
        <LottieAnimation source={LOTTIE_WINK} size={56} />
        <AnimateIn from="below" duration={1500}>
          <Text style={TextStyles.regular}>Baru saja muncul</Text>
        </AnimateIn>
      </Part>
      <Part name="SkletonView">
        <SkletonView />
        <SkletonView style={{ width: 180, borderRadius: 10 }} />
        <SkletonView isFadeAnimation={false} isShiverAnimation={false} style={{ width: 80 }} />
      </Part>
      <Part name="ImageFallback, ImageScale">
        <ImageFallback uri={picture()} style={styles.picture} />
        <ImageFallback uri="data:image/png;base64,AAAA" style={styles.picture} />
        <ImageFallback
          uri={picture()}
          isShadow
          load
          wrapperStyle={{ borderRadius: 8 }}
          style={styles.picture}
        />
        <ImageFallback upload handlerUpload={() => wait(3000)} uri={picture()} style={styles.picture} />
        <ImageScale source={IMG_UPDATE as number} ratio={0.5} style={{ width: 160 }} />
      </Part>
      <Part name="Shadowed, Vignate, SaleSummary">
        <Shadowed style={styles.room}>
          <Text style={[TextStyles.regular, { padding: 8 }]}>{`${LONG}. ${LONG}. ${LONG}.`}</Text>
          <Vignate position="top" />
          <Vignate />
        </Shadowed>
        <Shadowed style={styles.room}>
          <SaleSummary />
        </Shadowed>
      </Part>
      <TextsShown />
      <Part name="Surveys, ModalInfo">
        <SurveysShown />
      </Part>
      <Part name="StockStatus, CardVoucher, banners, FloatMenu">
        <StatesShown />
      </Part>
      <Part name="LineChart">
        <ChartsShown />
      </Part>
      <Part name="SortableList">
        <SortingShown />
      </Part>
    </>
  );
}

const styles = StyleSheet.create({
  wide: { flex: 1, minWidth: 280, gap: SPACE.m },
  room: { width: 160, height: 110, borderRadius: 10, overflow: 'hidden' },
  picture: { width: 72, height: 72, borderRadius: 8 },
});
