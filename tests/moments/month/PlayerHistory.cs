namespace Moments;

/// <summary>What a player carries from one sitting to the next, beside his save.</summary>
public sealed class PlayerHistory(int seed, Skill skill)
{
    int battles;

    public Skill Skill => skill;
    public DoorLog Doors { get; } = new();
    public Diary Diary { get; } = new();
    public Outings Outings { get; } = new();
    public CampaignLog Campaign { get; } = new();

    /// <summary>Below zero when the last battle of a sitting ran over: the next sitting is shorter for it.</summary>
    public double MinutesLeft { get; set; }
    public double MinutesPlayed { get; set; }
    public bool HasFought => battles > 0;

    public int NextBattleSeed() => seed * 1000 + battles++;

    public void NewDay()
    {
        Outings.NewDay();
        Diary.NewDay();
        Doors.NewDay();
    }
}
