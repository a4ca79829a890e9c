/*
 * Spoils the saved states of a played game and starts the game again from them. Played makes the
 * game, and Spoil walks a state's JSON beside its C# type, so that it can also damage members that
 * the text leaves out. The tests write the damaged text or bytes into the save folder, restart,
 * and look at what was loaded, reported and saved. The first game must not save after its files
 * were spoilt, or the damage would be lost.
 */
using System.Text;
using Moments;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace Tests.Game.Core;

/// <summary>Every state that the game registers, damaged in each way: a new state is covered without a line here.</summary>
public sealed class DamagedStatesTests
{
    /// <summary>
    /// NullInside empties the entries of lists and maps, NullMembers and AbsentMembers act on the
    /// members of objects, and the others replace values of a fitting type.
    /// </summary>
    public enum Damage { NullInside, NullMembers, AbsentMembers, LeastNumbers, GreatestNumbers, UnknownNames, DatesAhead, LastDates }

    static readonly DefaultContractResolver contracts = new();
    /// <summary>
    /// Far beyond the 45 days within which dates must lie after the restart, so a date that was
    /// left as it is gets noticed.
    /// </summary>
    static readonly DateTime inThreeYears = Moment.OrdinaryDay.AddYears(3);

    [Theory]
    [InlineData(Damage.NullInside)]
    [InlineData(Damage.NullMembers)]
    [InlineData(Damage.AbsentMembers)]
    [InlineData(Damage.LeastNumbers)]
    [InlineData(Damage.GreatestNumbers)]
    [InlineData(Damage.UnknownNames)]
    [InlineData(Damage.DatesAhead)]
    [InlineData(Damage.LastDates)]
    public async Task The_game_starts_and_saves_whatever_a_text_holds(Damage damage)
    {
        var game = Played();
        var files = game.Get<LocalSaveProvider>();
        await game.Get<SavesManager>().Save();
        foreach (var state in game.Get<MetaCore>().States)
            files.Save(state.TypeName, Spoil(JToken.Parse(state.SerializedState), state.State.GetType(), damage, depth: 0).ToString());
        // Keeps the ending game from writing its sound states over the spoilt texts. The calls to
        // files.Save above go to the provider directly.
        game.Get<SavesManager>().disableSave = true;

        using var again = game.Restart(new Veteran());
        again.Tester.Wait(6);
        Assert.IsAssignableFrom<IHomeScene>(again.Host.Scenes.Scene);
        // A fault may be a mere message or bad data that was recognised. Another exception, such
        // as a null reference, means that the damage got into the game's logic.
        Assert.All(again.TakeFaults(), fault => Assert.True(fault.Error is null or InvalidDataException, $"{fault.Text} {fault.Error}"));
        Assert.True(await again.Get<SavesManager>().Save());
        Assert.All(again.Get<Meta.GameResources.GameResourcesState>().ResourcesData.Values, count => Assert.True(count >= 0));
        var dates = again.Get<MetaCore>().States.SelectMany(state => ((JContainer)JToken.Parse(state.SerializedState)).DescendantsAndSelf())
            .Where(token => token.Type == JTokenType.Date);
        // Only here is the date known to be wrong but possible, so the present can be asked of it.
        // For the other kinds of damage it is enough that the game starts and saves.
        if (damage == Damage.DatesAhead)
            Assert.All(dates, date => Assert.True((DateTime)date < again.Get<ITimeProvider>().GetTime().AddDays(45), date.Path));
    }

    [Fact]
    public async Task A_flipped_bit_is_noticed_in_every_state()
    {
        var game = Played();
        await game.Get<SavesManager>().Save();
        string[] names = [.. game.Get<MetaCore>().States.Select(state => $"SaveData/{state.TypeName}.binx")];
        using var again = game.Restart(meddle: folder =>
        {
            foreach (var file in names.Select(name => Path.Combine(folder, name)).Where(File.Exists))
            {
                // The sound bytes go to the .old file before the other is changed, so there is
                // something to fall back on. The count of coins at the end shows that it was used.
                File.Copy(file, file + ".old", overwrite: true);
                var bytes = File.ReadAllBytes(file);
                bytes[3] ^= 1;          // in the name of the first member, where it still parses
                File.WriteAllBytes(file, bytes);
            }
            // States that had no file were not damaged, so no .damaged file can be asked for them.
            names = [.. names.Where(name => File.Exists(Path.Combine(folder, name)))];
        });
        await again.Get<SavesManager>().Save();
        again.TakeFaults();
        Assert.All(names, name => Assert.True(File.Exists(Path.Combine(again.Get<GameFolders>().Player, name + ".damaged"))));
        Assert.True(again.Get<Meta.GameResources.GameResourcesModule>().Count("Coins_Res") >= 128_400);
    }

    [Fact]
    public void A_state_of_a_newer_game_is_told_and_nothing_is_changed()
    {
        var game = Played();
        var versioned = game.Get<MetaCore>().States.Where(state => state.State is IWithVersionState).ToList();
        var files = game.Get<LocalSaveProvider>();
        var folder = game.Get<GameFolders>().Player;
        game.Get<SavesManager>().Save();
        files.Save(versioned[^1].TypeName, """{"Version":99,"Unheard":[null]}""");
        game.Get<PreferencesProvider>().Write("PrivacyPolicyAccept", 1);
        game.Get<SavesManager>().disableSave = true;
        // Filled inside Restart, where the folder can be read before the new game opens it.
        string before = "";

        var again = game.Restart(new ColdStart(), _ => before = Contents());
        again.Tester.WaitUntil(() => again.Get<UiWindowsManager>().IsActive<UI.ErrorWindow>());
        again.Tester.Find<Text>(text => text.Value.Contains("newer"));
        Assert.Single(again.TakeFaults());
        again.Tester.Tap("OK");
        Assert.True(again.Get<Machine>().Ends);
        // Disposed before the comparison, so that whatever the game writes on leaving would be
        // seen as well.
        again.Host.Dispose();
        Assert.Equal(before, Contents());
        Directory.Delete(folder, true);

        // The files are sorted because GetFiles promises no order. Latin1 turns each byte into one
        // character, so a change of a single byte shows.
        string Contents() => string.Concat(
            Directory.GetFiles(Path.Combine(folder, "SaveData")).Order()
                .Select(file => file + Encoding.Latin1.GetString(File.ReadAllBytes(file))));
    }

    [Theory]
    [InlineData("\"Riveter_Wpn\"", "\"Unheard_Wpn\"")]
    [InlineData("\"MainWeapon\"", "\"SpecialWeapon\"")]
    [InlineData("\"MainWeapon\"", "\"77\"")]
    [InlineData("\"Grade\":0", "\"Grade\":77")]
    public void A_worn_weapon_that_makes_no_sense_spoils_no_battle(string sound, string spoilt)
    {
        var game = new TestGame();
        var worn = game.Get<MetaCore>().States.Single(state => state.State is Meta.EquipmentSystem.EquipmentModuleState);
        // Guards the test itself: if the text were not there, Replace would change nothing and an
        // undamaged game would pass.
        Assert.Contains(sound, worn.SerializedState);
        game.Get<SavesManager>().disableSave = true;
        game.Get<LocalSaveProvider>().Save(worn.TypeName, worn.SerializedState.Replace(sound, spoilt));
        using var again = game.Restart(new YardMoment());
        again.Tester.Wait(1);
        Assert.Equal("Riveter_Wpn", again.Tester.Hero().WeaponDataConfig.Id);
    }

    sealed class ColdStart : Moment
    {
        public override Scene? FirstScene => null;
        public override void Play(Tester tester) { }
    }

    /// <summary>
    /// Opens the doors after the usual preparation, for a game that has much in use when its states
    /// are damaged.
    /// </summary>
    sealed class Veteran : HubMoment
    {
        public override void Prepare(Scope account)
        {
            base.Prepare(account);
            account.Get<Meta.VisualTutorials.VisualTutorialsModule>().OpenAllDoors();
        }
    }

    static TestGame Played() => new(new Veteran());

    /// <summary>An empty list or map first gets an entry, so that what it would hold is damaged too.</summary>
    static JToken Spoil(JToken? token, Type type, Damage damage, int depth)
    {
        // An optional value is treated as the value it may hold, so an empty DateTime? gets a date
        // like the others.
        type = Nullable.GetUnderlyingType(type) ?? type;
        // Dates come before the contracts, because a TimeMark is saved as a date and must not be
        // entered as an object. A missing one gets the least date when the damage is not about
        // dates.
        if (type == typeof(DateTime) || type == typeof(TimeMark))
        {
            if (damage == Damage.DatesAhead) return inThreeYears;
            if (damage == Damage.LastDates) return DateTime.MaxValue;
            return token is { Type: JTokenType.Date } ? token : default(DateTime);
        }
        // The text names the real class where the member is declared with a base type. Without
        // this an abstract type would be passed over by the case for objects, and its members
        // would stay sound.
        if ((token as JObject)?["$type"] is { } named) type = typeof(IState).Assembly.GetType((string)named!)!;
        switch (contracts.ResolveContract(type))
        {
            case JsonDictionaryContract contract:
                var map = token as JObject ?? [];
                // The added entry takes the first entry's value, or null in an empty map, from
                // which the loop below builds a value of the right type.
                if (map.Count == 0 || damage == Damage.UnknownNames)
                    map[KeyOf(contract.DictionaryKeyType!)] = map.PropertyValues().FirstOrDefault();
                foreach (var entry in map.Properties()) entry.Value = Inner(entry.Value, contract.DictionaryValueType!);
                return map;
            case JsonArrayContract contract:
                // The single null of an empty list becomes an item through Inner, except with
                // NullInside, where it stays null.
                var list = token is JArray { Count: > 0 } held ? held : [JValue.CreateNull()];
                return new JArray(list.Select(item => Inner(item, contract.CollectionItemType!)));
            // The depth ends the walk through types that contain themselves. Below it an object is
            // kept as it is.
            case JsonObjectContract contract when !type.IsAbstract && depth < 8:
                var members = token as JObject ?? [];
                // Version stays as saved: with the greatest number in it the state would count as
                // one of a newer game, and the start would be refused. Members are removed only
                // below the top, so those of the state itself remain to be walked through.
                foreach (var member in contract.Properties.Where(p => !p.Ignored && p.PropertyName != "Version"))
                    if (damage == Damage.AbsentMembers && depth > 0) members.Remove(member.PropertyName!);
                    else if (damage == Damage.NullMembers && !member.PropertyType!.IsValueType) members[member.PropertyName!] = null;
                    else members[member.PropertyName!] = Spoil(members[member.PropertyName!], member.PropertyType!, damage, depth + 1);
                return members;
        }
        if (type.IsEnum && damage == Damage.UnknownNames) return 9999;
        if (type == typeof(string) && (damage == Damage.UnknownNames || token is not { Type: JTokenType.String })) return "Unheard";
        // The limits of int are used for the larger types too.
        if (type == typeof(int) || type == typeof(long) || type == typeof(float) || type == typeof(double))
            if (damage is Damage.LeastNumbers or Damage.GreatestNumbers) return damage == Damage.LeastNumbers ? int.MinValue : int.MaxValue;
        // What is present stays. A missing value type gets its default, for example false for a
        // bool, and a missing reference becomes null.
        return token is { Type: not JTokenType.Null } || !type.IsValueType
            ? token ?? JValue.CreateNull() : JToken.FromObject(Activator.CreateInstance(type)!);

        JToken Inner(JToken item, Type itemType) =>
            damage == Damage.NullInside ? JValue.CreateNull() : Spoil(item, itemType, damage, depth + 1);

        // A key has to be readable as its type, or the whole map would fail before its values are
        // looked at. "77" can be read as a number and as an enum.
        static string KeyOf(Type key) => key == typeof(string) ? "Unheard" : key == typeof(Guid) ? Guid.NewGuid().ToString() : "77";
    }
}
