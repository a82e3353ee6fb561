import { useState } from 'react';
import { ADD_SITE_NAVIGATION_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, Input, LinkFields, readLink, useParams, writeLink } from '@/components/SharedComponents';
import { language } from '@/languages';

export function NavigationForm() {
  const { types, position } = useParams('ONLINE_STORE_NAVIGATOR', 'FORM_SITE_NAVIGATION_SCREEN');
  const [link, setLink] = useState(readLink());
  const [title, setTitle] = useState('');
  const save = () => ADD_SITE_NAVIGATION_ACTION({ ...writeLink(link), position, title });
  return (
    <FormScreen onSave={link.type ? save : undefined}>
      <LinkFields link={link} types={types} onChange={setLink} onType={({ value }) => setTitle(value)} />
      <Input title={language.linkTitle} value={title} onChangeText={setTitle} />
    </FormScreen>
  );
}
