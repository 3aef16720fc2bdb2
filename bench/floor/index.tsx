// The floor: the least app that does what the bench measures, each thing in its simplest good form.
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { memo, useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet, Text, TextInput, View } from 'react-native';

type Client = { cl_dt_id: number; cl_dt_name: string };

/**
 * Reads the token on each call, so it must be in the browser's storage before a screen loads data.
 * Callers get just the `data` part of the reply.
 */
async function post(path: string, body: object) {
  const headers = { Authorization: localStorage.TOKEN };
  const reply = await fetch(`/api/${path}`, { method: 'POST', headers, body: JSON.stringify(body) });
  return (await reply.json()).data;
}

function Home() {
  const navigation = useNavigation();
  return (
    <View>
      <Text onPress={() => navigation.navigate('Clients' as never)}>Open clients</Text>
      <Text onPress={() => navigation.navigate('Form' as never)}>Open form</Text>
    </View>
  );
}

/**
 * Takes the name as a plain string, so `memo` can compare it by value and skip rows whose name is
 * unchanged while the list is filtered.
 */
const Row = memo(({ name }: { name: string }) => (
  <View style={styles.row}>
    <Text numberOfLines={2}>{name}</Text>
  </View>
));
/**
 * Lets the list place rows without measuring them: row 10 starts at 480. The 48 has to equal the
 * height in `styles.row`, or rows would be placed wrongly.
 */
const rowPlace = (_: unknown, index: number) => ({ length: 48, offset: 48 * index, index });
const rowKey = (client: Client) => String(client.cl_dt_id);
/**
 * Kept outside the component, like the two above, so that the list gets the same functions on each
 * render and has no cause to redraw for them.
 */
const drawRow = ({ item }: { item: Client }) => <Row name={item.cl_dt_name} />;

function Clients() {
  const [clients, setClients] = useState<Client[]>([]);
  const [text, setText] = useState('');
  // Loads once, when the screen opens. `void` keeps the promise from being returned, since React
  // takes what an effect returns as its clean-up.
  useEffect(() => void post('clients/list', { limit: -1 }).then((data) => setClients(data.elements)), []);
  // Lower-cases the names once per load instead of at each key press. It keeps the order of
  // `clients`, because the search below pairs the two by index.
  const names = useMemo(() => clients.map((client) => client.cl_dt_name.toLowerCase()), [clients]);
  const found = useMemo(
    () => clients.filter((_, index) => names[index].includes(text.toLowerCase())),
    [clients, names, text],
  );
  return (
    <View style={styles.page}>
      <TextInput aria-label="Search" value={text} onChangeText={setText} />
      <FlatList
        data={found}
        keyExtractor={rowKey}
        renderItem={drawRow}
        getItemLayout={rowPlace}
        initialNumToRender={16}
        windowSize={3}
      />
    </View>
  );
}

const pickPhotograph = () =>
  new Promise<string>((done) => {
    // Both handlers are set before the click opens the file dialog. The promise is fulfilled when
    // the reader has finished, not when the file is chosen.
    const input = Object.assign(document.createElement('input'), { type: 'file' });
    const reader = new FileReader();
    input.onchange = () => reader.readAsDataURL(input.files![0]);
    // The reader gives a data address such as "data:image/png;base64,AAAA". Base64 has no commas,
    // so the part after the comma is the whole content.
    reader.onload = () => done(String(reader.result).split(',')[1]);
    input.click();
  });

function Form() {
  // Twelve fields, fixed in number and order, which is why their index can serve as the key.
  // Typing replaces the array through `with`, as React would not notice a change made inside the
  // old one.
  const [texts, setTexts] = useState(Array<string>(12).fill(''));
  const [photographs, setPhotographs] = useState<string[]>([]);
  const [isSaved, setSaved] = useState(false);
  const add = async () => setPhotographs([...photographs, await pickPhotograph()]);
  async function save() {
    const body = { elementId: 1, add_form: 0, before_image_file_new: photographs };
    // Counts as saved only if the answer holds an `element`.
    setSaved(!!(await post('consent-forms-records/save-resources', body)).element);
  }
  return (
    <View>
      {texts.map((text, index) => (
        <TextInput
          key={index}
          aria-label={index ? `Field ${index}` : 'Name'}
          value={text}
          onChangeText={(typed) => setTexts(texts.with(index, typed))}
        />
      ))}
      <Text role="button" onPress={add}>
        Add photograph
      </Text>
      <Text>{`${photographs.length} photographs`}</Text>
      <Text role="button" onPress={save}>
        Save
      </Text>
      {isSaved && <Text>Saved</Text>}
    </View>
  );
}

/**
 * The fixed page height gives the list an end, so that it draws only the rows near the visible
 * part. The first 16 rows take 768, enough to fill the 700.
 */
const styles = StyleSheet.create({ page: { height: 700 }, row: { height: 48, padding: 12, borderBottomWidth: 1 } });

const Stack = createNativeStackNavigator();

// `Home` opens the other screens by the names given here, so the two must match. It stands first
// and is therefore the screen shown at the start.
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Home} />
      <Stack.Screen name="Clients" component={Clients} />
      <Stack.Screen name="Form" component={Form} />
    </Stack.Navigator>
  </NavigationContainer>
));
