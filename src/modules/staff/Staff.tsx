import { StyleSheet, Text, View } from 'react-native';
import {
  DELETE_STAFF_ACTION,
  GET_STAFFS_ACTION,
  type StaffAccountRecord,
  type StaffRoleGroup,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  Icon,
  ImageFallback,
  ListScreen,
  OpenableRow,
  Shadowed,
  Touch,
  usePagedList,
} from '@/components/SharedComponents';
import { ROLES } from '@/constants/people';
import { counted, language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY3, IMG_NO_STAFF, RED, SPACE, TextStyles } from '@/theme';
import { useIsRefused } from './useIsRefused';

/** The endpoint is not paged. */
const readGroups = async () => {
  const result = await GET_STAFFS_ACTION({ sort_column: 'view_order', sort_type: 'asc' });
  return { ...result, data: result.data.filter(({ users }) => users.length > 0), meta: {} };
};

export function Staff() {
  const list = usePagedList(readGroups);
  const isRefused = useIsRefused('staff');
  const total = list.items.reduce((sum, { users }) => sum + users.length, 0);

  const open = (user: StaffAccountRecord, { id, name }: StaffRoleGroup) =>
    NavigationService.navigate('STAFF_NAVIGATOR', {
      screen: 'DETAIL_STAFF_SCREEN',
      params: { ...user, title: user.name, role_id: id, role_name: name },
    });

  return (
    <ListScreen
      list={list}
      empty={language.notFoundStaff}
      emptyPicture={IMG_NO_STAFF}
      top={
        list.items.length > 0 ? (
          <Text style={[TextStyles.regularSmallGreyDark, styles.total]}>{counted(total, 'person')}</Text>
        ) : null
      }
      onAdd={
        isRefused('store')
          ? undefined
          : () => NavigationService.navigate('STAFF_NAVIGATOR', { screen: 'ADD_STAFF_SCREEN' })
      }
      addLabel="addStaff"
    >
      {(group) => (
        <Shadowed style={styles.card}>
          <Text role="heading" style={TextStyles.bold1}>
            {group.name}
          </Text>
          <Text style={TextStyles.regularSmallGreyDark}>{counted(group.users.length, 'person')}</Text>
          {group.users.map((user) => (
            <OpenableRow key={user.id} list={list} row={user}>
              <Person
                user={user}
                {...(group.id !== ROLES.OW.id && {
                  onPress: () => open(user, group),
                  mayDelete: !isRefused('destroy'),
                })}
              />
            </OpenableRow>
          ))}
        </Shadowed>
      )}
    </ListScreen>
  );
}

type PersonProps = { user: StaffAccountRecord; onPress?: () => void; mayDelete?: boolean };

/** The owner's row can't be opened or deleted. */
const Person = ({ user, onPress, mayDelete }: PersonProps) => (
  <View style={styles.person}>
    <ImageFallback uri={user.photo} style={styles.photo} />
    <Touch onPress={onPress} style={styles.texts}>
      <Text numberOfLines={1} style={TextStyles.semiBold}>
        {user.name}
      </Text>
      {user.email ? (
        <Text numberOfLines={1} style={TextStyles.regularSmallGreyDark}>
          {user.email}
        </Text>
      ) : null}
    </Touch>
    {mayDelete && (
      <DeleteRecord
        question={`${language.confirm_delete_staff} "${user.name}"?`}
        onDelete={() => DELETE_STAFF_ACTION(user.id)}
        renderButton={(button) => <Icon name="trash-2" color={RED} label="delete" {...button} />}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  total: { marginBottom: SPACE.s },
  card: { marginBottom: 10, padding: SPACE.m, borderRadius: 10 },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    marginTop: SPACE.s,
    paddingTop: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  photo: { width: 34, height: 34, borderRadius: 17 },
  texts: { flex: 1, minHeight: 40, justifyContent: 'center' },
});
