namespace UI.Battles;

/// <summary>A row of five lamps that slides in and lights up, with the multiplier that it stands for. It goes on in a pause.</summary>
public sealed class LevelRewards : Element
{
    const int LampCount = 5;
    const float PerLevelRewardInterval = 0.1f, XTextAnimTime = 0.5f, XTextScale = 0.5f;

    readonly Element contentParent;
    readonly Picture[] fiveIndicators = [.. Enumerable.Range(0, LampCount).Select(_ => Icon("star", 84))];
    readonly Text xText;
    readonly float animSpeed;

    /// <summary>`from`: where the row waits, counted from its place. `animSpeed`: canvas units a second.</summary>
    public LevelRewards(Vector2 from, float animSpeed = 20)
    {
        this.animSpeed = animSpeed;
        this.Hidden()
            .With(contentParent = new Box(Skin.Chip).Pad((24, 12)).Row(gap: 8).With(fiveIndicators).With(xText = Heading().Wide(130)));
        contentParent.Position = from;
    }

    public async Task FirstAnim()
    {
        Active = true;
        xText.Alpha = 0;
        foreach (var lamp in fiveIndicators) lamp.Alpha = 0;
        await contentParent.MoveTo(Vector2.Zero, contentParent.Position.Length() / animSpeed, Ease.Linear);
        foreach (var lamp in fiveIndicators)
        {
            lamp.Alpha = 1;
            await Wait(PerLevelRewardInterval);
        }
        await SetXText("X1");
    }

    /// <summary>A flash runs along the lamps.</summary>
    public async Task NextRewardAnim(int multiplier)
    {
        foreach (var lamp in fiveIndicators)
        {
            lamp.Flash = 1;
            await Wait(PerLevelRewardInterval);
            lamp.Flash = 0;
        }
        await SetXText($"X{multiplier}");
    }

    public async Task SetXText(string text)
    {
        xText.Value = text;
        xText.Alpha = 1;
        await xText.Punch(XTextScale, XTextAnimTime, swings: 2);
    }
}
