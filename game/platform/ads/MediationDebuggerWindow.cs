/*
 * Builds one card with a toggle for each kind of trouble, and on waking connects the toggles to
 * the mediation's flags and lists its extra parameters. A change takes effect in the mediation at
 * once.
 */
namespace Platform.Ads;

/// <summary>For testers: a switch for each way in which advertisements can go wrong.</summary>
public sealed class MediationDebuggerWindow : PanelWindow
{
    [Inject] readonly LocalAdMediation mediation = null!;

    /// <summary>
    /// Skip(1) drops the enum's lowest value, since GetValues sorts by value.
    /// </summary>
    readonly Dictionary<AdTrouble, Toggle> switches = Enum.GetValues<AdTrouble>().Skip(1).ToDictionary(trouble => trouble, _ => Switch());
    readonly Text parameters;

    public MediationDebuggerWindow() => Frame("ad_debugger_title", width: 860)
        .With([.. switches.Select(pair => Card().Wide(Full).Row().With(Label($"ad_trouble_{pair.Key}"), Space(), pair.Value))])
        .With(parameters = Body().Wide(Full));

    protected override void Awake()
    {
        foreach (var (trouble, toggle) in switches)
        {
            toggle.On = mediation.Has(trouble);
            // Changes one flag and leaves the others: 5 with 4 switched off becomes 1.
            toggle.Changed = on => mediation.Trouble = on ? mediation.Trouble | trouble : mediation.Trouble & ~trouble;
        }
        parameters.Value = string.Join('\n', mediation.ExtraParameters.Select(pair => $"{pair.Key}: {pair.Value}"));
    }
}
