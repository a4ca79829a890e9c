/*
 * Shows a window full of interface parts and works three of them as a player would. PartsWindow
 * lays the parts out in its constructor and gives them their first values in Awake; PartsMoment
 * then types a name, drags the slider and the carousel, and throws unless all three have changed
 * as expected. HeroCard is what the carousel shows for each item.
 */
using Art;
using static Art.Kit;

namespace Moments;

/// <summary>The parts that windows are made of, in their states.</summary>
public sealed class PartsMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Get<UiWindowsManager>().Show<PartsWindow>();
        tester.Wait();
        var window = tester.Find<PartsWindow>();
        tester.Tap(window.NameInput);
        // Typed only after the tap on the input, which is what points the keys at it.
        tester.Game.Input.Typed = "Mira";
        tester.Wait();
        tester.Drag(window.Volume, new(200, 0));
        tester.Drag(window.Heroes, new(-150, 0));
        tester.Wait(1);
        // These limits rest on the values set in Awake. The slider starts at 0.5 and must gain at
        // least 0.3 from the drag; the carousel starts at 1, and 150 is more than half of its step
        // of 250, so it should settle on 2.
        if (window.NameInput.Value != "Mira" || window.Heroes.Current != 2 || window.Volume.Value < 0.8f)
            throw new InvalidOperationException("a part did not do what it was told");
    }
}

sealed class PartsWindow : UI.PanelWindow
{
    public readonly TextInput NameInput;
    public readonly Slider Volume;
    public readonly Carousel<string, HeroCard> Heroes;
    readonly Toggle toggle;

    /// <summary>
    /// The fields are assigned inside the expression while the tree is being built, so Awake and
    /// PartsMoment can reach the same parts that are on the screen.
    /// </summary>
    public PartsWindow() => Frame("daily_title", width: 1000).With(
        Row(gap: 16).With(
            Button(Tone.Gold, "claim"),
            Button(Tone.Green, icon: "coin").With(Number().Do(t => t.Value = "1,250")),
            Button(Tone.Blue, "gear_title"),
            Button(Tone.Red, "claim"),
            Button(Tone.Gold, "claim").Do(b => b.Interactable = false)),
        Row(gap: 24).With(toggle = Switch(), Switch(), Volume = Slider(Tone.Blue).Wide(480)),
        Row(gap: 24).With(Progress(Tone.Gold).Wide(400).Do(b => b.Value = 0.7f), Progress(Tone.Green).Wide(400).Do(b => b.Value = 0.02f)),
        NameInput = new TextInput(Skin.Well, Skin.Label).Size(560, 96).Do(i => i.Hint.Value = "Your name"),
        Row(gap: 24).With(
            new[] { Side.Left, Side.Right, Side.Bottom, Side.Top, Side.Around }.Select(side => Icon("heart", 130).Do(p =>
            {
                p.Fill = 0.6f;
                p.FillFrom = side;
            })).ToArray()),
        Well().Wide(Full).With(
            Heroes = new Carousel<string, HeroCard>(step: 250).Size(Full, 260)),
        Well().Wide(Full).With(
            new Scroll().Size(Full, 150).Row(gap: 12).With(
                Enumerable.Range(0, 6).Select(i => new UI.Cell(150).Do(c => c.Show("gem", i, $"{i + 1}"))).ToArray())),
        Body("daily_text").Wide(Full));

    protected override void Awake()
    {
        toggle.On = true;
        Volume.Value = 0.5f;
        Heroes.Show(["helmet", "toolbox", "drone", "armor", "medkit"]);
        Heroes.Placed = (card, distance) =>
        {
            // A card shrinks with its distance from the middle, by a quarter at most: full size at
            // 0, 0.875 at half a step, 0.75 from one step on.
            card.Scale = new(1 - MathF.Min(1, MathF.Abs(distance)) * 0.25f);
            card.Grey = MathF.Abs(distance) > 0.5f;
        };
        Heroes.GoTo(1);
    }
}

sealed class HeroCard : Element, IShows<string>
{
    readonly Picture icon;
    public HeroCard() => this.Size(230, 240).With(new Box(Skin.Card).Fill(), icon = Icon("helmet", 170).At(Center, 0, 6));
    /// <summary>
    /// The item is itself the name of the art, so the strings given to Heroes.Show must be names of
    /// pictures.
    /// </summary>
    public void Show(string item) => icon.Art = item;
}
