namespace UI.RateUs;

/// <summary>For testers, in the settings: asks now, whether that is due or not.</summary>
public sealed class OpenRateUsWindowCheat : Element
{
    [Inject] readonly RateUsController controller = null!;

    public OpenRateUsWindowCheat() => this.With(DebugConsole.TextButton(Tone.Red, "Rate Us", Ask).Wide(300));

    void Ask()
    {
        var log = Loop.Log;
        controller.Show(() => log.Info("[RateUsCheat] Window was closed"));
    }
}
