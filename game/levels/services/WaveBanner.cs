/*
 * Shows one pip for each wave and runs a single animation over them. Each `Announce` rebuilds the
 * pips, stops the animation before it and starts a new one, which ends by closing the window.
 */
namespace Levels;

/// <summary>A small sign under the HUD: the wave that was beaten gets its mark, the new one is called.</summary>
public sealed class WaveBanner : Window
{
    const float ShowTime = 1.6f;

    [Inject] readonly AudioPlayer sounds = null!;

    readonly Element sign, pips;
    readonly Text title;
    Sequence? showing;

    public WaveBanner()
    {
        Touchable = false;
        Add(new HiddenInPauses());
        this.With(sign = Column(gap: 6).At(Top, 0, 390).With(title = Title(), pips = Row(gap: 10)));
    }

    protected override Layer Layer => Layer.Hud;
    protected override bool IgnoreAsSibling => true;

    public void Announce(int number, int total, bool isLast)
    {
        title.Say(isLast ? "stage_last_wave" : "stage_wave", number);
        pips.DestroyAllChild();
        // For wave 3 of 5, pips 1 and 2 are green, 3 is gold, 4 and 5 are grey.
        Element[] marks = [.. Enumerable.Range(1, total)
            .Select(i => pips.Add(Pip(i < number ? Tone.Green : i == number ? Tone.Gold : Tone.Grey)))];
        showing?.Stop();
        // A stopped sequence may have left the sign half faded.
        sign.Alpha = 1;
        showing = this.Sequence().Append(sign.Pop());
        // Waves count from 1 but marks from 0: wave 3 punches `marks[1]` as beaten, and wave 1 has
        // none before it.
        if (number > 1) showing.Join(marks[number - 2].Punch(0.6f)).CallAt(0.01f, () => sounds.Play("WaveDone_Snd"));
        showing.Call(() => sounds.Play("WaveStart_Snd")).Append(marks[number - 1].Punch(0.6f))
            .Wait(ShowTime).Append(sign.FadeTo(0, 0.3f)).InGameTime().Then(Close);
    }

    static Box Pip(Tone tone) => new Box(Skin.Button(tone) with { Radius = 14, LipHeight = 5, LineWidth = 5, Shadow = 0 }).Size(56, 30);
}
