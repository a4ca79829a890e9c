namespace Cheats;

/// <summary>
/// Frames a second, the longest frame and the memory in use, over everything. It is made when a tester first asks for it.
/// </summary>
sealed class Perfmeter : Box
{
    readonly Text figures;
    float seconds, longest;
    int frames;

    public Perfmeter() : base(Skin.Chip)
    {
        RefreshEvery = 0.5f;
        this.Size(520, 56).At(Bottom, 0, 8).With(figures = Small().Wide(Full));
    }

    protected override void Update(float dt)
    {
        seconds += dt;
        longest = MathF.Max(longest, dt);
        frames++;
    }

    protected override void Refresh()
    {
        if (seconds > 0) figures.Value = $"{frames / seconds:0} fps   {longest * 1000:0} ms at most   {GC.GetTotalMemory(false) >> 20} MB";
        seconds = 0;
        longest = 0;
        frames = 0;
    }
}

sealed class PerfmeterSwitch(CheatsVariables vars, Canvas canvas) : IStart
{
    Perfmeter? meter;

    public void Start() => vars.PerfmeterEnabled.Changed += on => (meter ??= canvas[Sheet.Testers].Add(new Perfmeter())).Active = on;
}
