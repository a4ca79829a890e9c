/*
 * Tests the state machine of the enemies' minds without a game. Build turns a list of nodes into a
 * machine, and its states and triggers write what happens to them into one shared log. There "+a"
 * is a state entered, "-a" a state left, "low" a trigger passed and "!low" a trigger that refused.
 * Tests move the machine with Update and compare the log, so the order of calls is what they
 * check. The last test goes another way and lets DefinitionReader judge a mind written as JSON.
 */
namespace Tests.Game;

public class StateMachineTests
{
    sealed class StateData(string name) : FSMStateData
    {
        public string Name => name;
        public bool Open = true;
    }

    sealed class GateData(string name) : TriggerStateData
    {
        public string Name => name;
        public bool Open = true;
    }

    /// <summary>
    /// Asks its data again each time, so a test can open or close a state while the machine runs.
    /// </summary>
    sealed class State(StateData data, List<string> log) : FSMState
    {
        public override bool CanEnter(FSMEntity previous) => data.Open;
        public override void OnEnter(FSMEntity previous) => log.Add("+" + data.Name);
        public override void OnExit(FSMEntity? next) => log.Add("-" + data.Name);
    }

    sealed class Gate(GateData data, List<string> log) : TriggerBaseState<GateData>(data)
    {
        protected override bool TriggerCondition(FSMEntity previous) => Data.Open;
        public override void OnExit() => log.Add(Data.Name);
        public override void OnCanNotExit() => log.Add("!" + Data.Name);
    }

    /// <summary>
    /// Passes the shared log to each node it makes. Data other than StateData must be GateData, or
    /// the cast throws.
    /// </summary>
    sealed class Resolver : IFSMStateResolver<List<string>>
    {
        public FSMEntity Resolve(List<string> log, FSMStateData data) =>
            data is StateData state ? new State(state, log) : new Gate((GateData)data, log);
    }

    readonly List<string> log = [];

    /// <summary>Nodes are numbered from 0, which is the entry.</summary>
    FSM Build(params (FSMStateData Data, List<int> To)[] nodes) => new FSMFactory<List<string>>(new Resolver()).Create(log, new()
    {
        Nodes = [.. nodes.Select((node, i) => new FSMNodeLinkData { Id = i, Data = node.Data, Connections = node.To, IsEntry = i == 0 })],
    });

    /// <summary>
    /// Empties the log first, so the text covers just these steps. The machine itself keeps its
    /// state from one call to the next.
    /// </summary>
    string Run(FSM machine, int steps)
    {
        log.Clear();
        for (int i = 0; i < steps; i++) machine.Update();
        return string.Join(' ', log);
    }

    [Fact]
    public void Triggers_come_before_states_by_their_order_and_wear_out()
    {
        var machine = Build(
            (new StateData("a"), [1, 2, 3, 4]), (new GateData("low") { order = 5, maxPassCount = 2 }, [0]), (new StateData("b"), []),
            (new GateData("high") { order = 10 }, [0]), (new StateData("c"), []));

        // The first update only enters a. The second passes high, which then refuses; the third
        // and fourth pass low, whose two passes are then spent. In the fifth both triggers refuse
        // and b is taken, as it is linked before c. The sixth adds nothing, since b has no links.
        Assert.Equal("+a -a high +a !high -a low +a !high -a low +a !high !low -a +b", Run(machine, 6));
    }

    [Fact]
    public void A_chain_is_taken_only_when_its_end_accepts()
    {
        var end = new StateData("b") { Open = false };
        var machine = Build((new StateData("a"), [1]), (new GateData("first"), [2]), (new GateData("second"), [3]), (end, []));

        // While b is closed neither trigger is logged and a is not left: the whole chain is tried
        // before anything is carried out. Once b is open, a single update goes all the way
        // through.
        Assert.Equal("+a", Run(machine, 3));
        end.Open = true;
        Assert.Equal("-a first second +b", Run(machine, 1));
    }

    [Fact]
    public void A_chain_without_end_is_an_error_that_leaves_the_state_alone()
    {
        // The trigger links to itself, and a maxPassCount of 0 does not wear out, so the search
        // would go round for ever. The first update still succeeds, because it only enters a.
        var machine = Build((new StateData("a"), [1]), (new GateData("round") { maxPassCount = 0 }, [1]));
        machine.Update();

        Assert.StartsWith("Infinity loop detected", Assert.Throws<InvalidOperationException>(machine.Update).Message);
        Assert.Equal(["+a"], log);
    }

    [Fact]
    public void A_stopped_machine_leaves_its_state_once_and_goes_nowhere()
    {
        var machine = Build((new StateData("a"), [1]), (new StateData("b"), []));
        machine.Update();
        machine.Stop();
        machine.Stop();
        machine.Update();

        // The second Stop adds no second "-a", and the later Update does not enter b although it
        // is open.
        Assert.Equal(["+a", "-a"], log);
    }

    /// <summary>
    /// Node 1 is the entry and gets the kind and the links of the row; "2, 3" becomes [2, 3] and ""
    /// an empty list. In the row "1, 2" the node links to itself, which makes the circle. A null
    /// fault means that the links are accepted.
    /// </summary>
    [Theory]
    [InlineData("HpPercentTriggerData", "2", null),
        InlineData("RandomNextStateData", "2, 3", null), InlineData("AutoKillStateData", "2, 3", null)]
    [InlineData("HpPercentTriggerData", "2, 3", "can follow only one of its links")]
    [InlineData("SpawnStateData", "2, 3", "can follow only one of its links")]
    [InlineData("RandomNextStateData", "", "leads nowhere")]
    [InlineData("RandomNextStateData", "1, 2", "hands on in a circle, without a state to rest in")]
    public void The_content_check_finds_links_that_could_never_be_followed(string kind, string links, string? fault)
    {
        var folder = Directory.CreateTempSubdirectory("ironwake");
        File.WriteAllText(Path.Combine(folder.FullName, "FSMDataObject.json"), $$"""
            { "Odd_Mind": { "Nodes": [
                { "Id": 1, "IsEntry": true, "Data": { "Kind": "{{kind}}" }, "Connections": [{{links}}] },
                { "Id": 2, "Data": { "Kind": "IdleAIStateData" } },
                { "Id": 3, "Data": { "Kind": "IdleAIStateData" } }
            ] } }
            """);
        var faults = DefinitionReader.Read(folder.FullName, typeof(FSMDataObject).Assembly).Faults.Select(found => found.ToString());
        folder.Delete(recursive: true);
        // SingleOrDefault gives null when there is no fault, which matches the null rows, and
        // throws if a mind has two. The split leaves the words behind the node's name, so the rows
        // need not repeat it.
        Assert.Equal(fault, faults.SingleOrDefault(line => line.StartsWith("FSMDataObject"))?.Split("node 1 of Odd_Mind ")[^1]);
    }
}
