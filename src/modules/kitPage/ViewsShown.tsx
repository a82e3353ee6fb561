import { StyleSheet, Text, View } from 'react-native';
import { LOTTIE_WINK } from '@/assets/faces';
import * as Kit from '@/components/SharedComponents';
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
        <Kit.MainButton title="Simpan" />
        <Kit.MainButton title="Simpan" onPress={noop} iconBefore={{ name: 'save', color: '#fff' }} />
        <Kit.SideButton title="Batal" onPress={noop} iconAfter={{ name: 'x' }} />
        <Kit.PlusButton title="Tambah" onPress={noop} />
        <Kit.DeleteButton title="Hapus" onPress={noop} />
        <Kit.Touch onPress={noop}>
          <Text style={TextStyles.semiBoldBlueDark}>Touch</Text>
        </Kit.Touch>
        <Kit.Button title={LONG} disabled isShadow iconBefore={{ name: 'send', color: RED }} />
      </Part>
      <Part name="ButtonSheet">
        <View style={styles.wide}>
          <Kit.ButtonSheet title={LONG} onPress={noop} />
          <Kit.ButtonSheet title="Simpan" disabled iconBefore={{ name: 'check', color: ORANGE }} />
        </View>
      </Part>
      <Part name="Icon">
        <Kit.Icon name="bell" countNotif onPress={noop} label="notification" />
        <Kit.Icon name="mail" countNotif={5} />
        <Kit.Icon name="mail" countNotif="128" />
        <Kit.Icon name="gift" active />
        <Kit.Icon name="trash-2" color={RED} label="delete" disabled onPress={noop} />
        <Kit.Icon name="edit-2" isShadow size={0} />
        <Kit.EditIcon onPress={noop} />
        <Kit.Icon name="infinity" source="mci" />
        <Kit.Icon name="logo-youtube" source="ii" color={RED} size={24} />
      </Part>
      <Part name="DashedBorder">
        <View style={styles.wide}>
          <Kit.DashedBorder length={24} color={GRAY5} />
          <Kit.DashedBorder color={GRAY10} />
          <Kit.DashedBorder length={10} color={PRIMARY_COLOR} height={2} space={6} />
        </View>
      </Part>
      <Part name="Loading, Loadmore, LoadSave">
        <Kit.Shadowed style={styles.room}>
          <Kit.Loading />
          <Kit.LoadSave load />
        </Kit.Shadowed>
        <Kit.Shadowed style={styles.room}>
          <Kit.Loadmore load />
        </Kit.Shadowed>
      </Part>
      <Part name="Spinner, LottieAnimation, Appearing">
        <Kit.Spinner />
        <Kit.LottieAnimation source={LOTTIE_WINK} size={56} />
        <Kit.AnimateIn from="below" duration={1500}>
          <Text style={TextStyles.regular}>Baru saja muncul</Text>
        </Kit.AnimateIn>
      </Part>
      <Part name="SkletonView">
        <Kit.SkletonView />
        <Kit.SkletonView style={{ width: 180, borderRadius: 10 }} />
        <Kit.SkletonView isFadeAnimation={false} isShiverAnimation={false} style={{ width: 80 }} />
      </Part>
      <Part name="ImageFallback, ImageScale">
        <Kit.ImageFallback uri={picture()} style={styles.picture} />
        <Kit.ImageFallback uri="data:image/png;base64,AAAA" style={styles.picture} />
        <Kit.ImageFallback
          uri={picture()}
          isShadow
          load
          wrapperStyle={{ borderRadius: 8 }}
          style={styles.picture}
        />
        <Kit.ImageFallback upload handlerUpload={() => wait(3000)} uri={picture()} style={styles.picture} />
        <Kit.ImageScale source={IMG_UPDATE as number} ratio={0.5} style={{ width: 160 }} />
      </Part>
      <Part name="Shadowed, Vignate, SaleSummary">
        <Kit.Shadowed style={styles.room}>
          <Text style={[TextStyles.regular, { padding: 8 }]}>{`${LONG}. ${LONG}. ${LONG}.`}</Text>
          <Kit.Vignate position="top" />
          <Kit.Vignate />
        </Kit.Shadowed>
        <Kit.Shadowed style={styles.room}>
          <Kit.SaleSummary />
        </Kit.Shadowed>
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
