// The floor: the least app that does what the bench measures, each thing in its simplest good form.
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { memo, useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet, Text, TextInput, View } from 'react-native';

type Client = { cl_dt_id: number; cl_dt_name: string };

function Home() {
  const navigation = useNavigation();
  return <Text onPress={() => navigation.navigate('Clients' as never)}>Open clients</Text>;
}

const Row = memo(({ name }: { name: string }) => (
  <View style={styles.row}>
    <Text numberOfLines={2}>{name}</Text>
  </View>
));
const rowPlace = (_: unknown, index: number) => ({ length: 48, offset: 48 * index, index });
const rowKey = (client: Client) => String(client.cl_dt_id);
const drawRow = ({ item }: { item: Client }) => <Row name={item.cl_dt_name} />;

function Clients() {
  const [clients, setClients] = useState<Client[]>([]);
  const [text, setText] = useState('');
  useEffect(() => {
    const headers = { Authorization: localStorage.TOKEN };
    void fetch('/api/clients/list', { method: 'POST', headers, body: '{"limit":-1}' })
      .then((reply) => reply.json())
      .then(({ data }) => setClients(data.elements));
  }, []);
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

const styles = StyleSheet.create({ page: { height: 700 }, row: { height: 48, padding: 12, borderBottomWidth: 1 } });

const Stack = createNativeStackNavigator();

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Home} />
      <Stack.Screen name="Clients" component={Clients} />
    </Stack.Navigator>
  </NavigationContainer>
));
