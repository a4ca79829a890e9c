namespace UI.Roulettes;

/// <summary>
/// A board: the ring of cells, clockwise from the upper left, and the light that runs round it. Derived classes stop the light.
/// </summary>
public abstract class RoulettePanelBase : Element
{
    const float Extent = 948, CellSize = 164, Pitch = 182;
    const float StartScale = 0.5f, AppearSeconds = 0.2f, AppearInterval = 0.05f;

    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly Log log = null!;

    readonly OfferStage stage = new(Extent);
    readonly RouletteCell[] cells = [.. Enumerable.Range(0, PaidRoulette.RingLength).Select(MakeCell)];

    protected RoulettePanelBase() => this.Size(Extent).With(stage, Emblem = Icon("star", 400)).With(cells);

    public IReadOnlyList<RouletteCell> Cells => cells;
    protected Picture Emblem { get; }

    /// <summary>The cell on which the light stopped last; null before the first stop.</summary>
    protected RouletteCell? LitCell { get; set; }

    public void Setup(IRouletteModule module, PaidRoulette roulette)
    {
        stage.Color = roulette.color;
        Emblem.Art = roulette.rouletteBg;
        var claimed = module.GetClaimedIndices(roulette.Id);
        foreach (var cell in cells) cell.Init(module, roulette, claimed.Contains(cell.Index));
        ResetView();
    }

    public virtual void ResetView() => LitCell = null;

    public Tween AnimateShow()
    {
        this.StopTweens();
        var sequence = this.Sequence();
        foreach (var cell in cells)
        {
            cell.Alpha = 0;
            cell.Scale = new(StartScale);
            sequence.Insert(cell.Index * AppearInterval, cell.FadeTo(1, AppearSeconds)).Join(cell.ScaleTo(1, AppearSeconds, Ease.OutBack));
        }
        return sequence;
    }

    /// <summary>False for a claimed cell: the light leaves those out, so it would look for this one for ever.</summary>
    protected bool CanReach(RouletteCell target)
    {
        if (target.IsClaimed) log.Error("ignored index contains target index");
        return !target.IsClaimed;
    }

    /// <summary>The next cell round the ring that is still to be won. There must be one.</summary>
    protected RouletteCell NextUnclaimed(RouletteCell cell)
    {
        do cell = cells[(cell.Index + 1) % cells.Length];
        while (cell.IsClaimed);
        return cell;
    }

    protected void Light(RouletteCell cell)
    {
        cell.AnimateGlow();
        sounds.Play("WheelTick_Snd");
    }

    protected Tween Select(RouletteCell cell)
    {
        sounds.Play("WheelStop_Snd");
        return (LitCell = cell).AnimateSelected();
    }

    static RouletteCell MakeCell(int index)
    {
        const int Last = PaidRoulette.Side - 1;
        var (side, along) = Math.DivRem(index, Last);
        var (column, row) = side switch { 0 => (along, 0), 1 => (Last, along), 2 => (Last - along, Last), _ => (0, Last - along) };
        return new RouletteCell(index, CellSize).At(Center, (column - Last / 2f) * Pitch, (Last / 2f - row) * Pitch);
    }
}

/// <summary>The light runs a lap or two and stops by itself; what it has won gathers in the middle.</summary>
public sealed class RoulettePanel : RoulettePanelBase
{
    const int FewestLaps = 1, MostLaps = 2, BrakingSteps = 5;
    const float RollDelay = 0.05f, BrakingStepDelay = 0.05f;

    [Inject] readonly Random random = null!;

    readonly RolledRewardsGrid rewardsGrid = new();
    Sequence? spinAnimation;
    bool isSkipping;

    public RoulettePanel() => this.With(rewardsGrid);

    public bool CanSkip => spinAnimation is { Running: true };

    public override void ResetView()
    {
        base.ResetView();
        rewardsGrid.Clear();
        Emblem.Active = true;
    }

    /// <summary>Shows the won cells in any order. The light brakes only for the last, or else ten would keep the player waiting.</summary>
    public async Task Roll(List<WonCell> won, Action<WonCell> revealed)
    {
        won.Shuffle(random);
        foreach (var (i, cell) in won.Index())
        {
            await (spinAnimation = RunTo(Cells[cell.Index], brakingSteps: i == won.Count - 1 ? BrakingSteps : 0));
            _ = Select(Cells[cell.Index]);
            Emblem.Active = false;
            rewardsGrid.AddReward(cell.Shown, isSingle: won.Count == 1);
            revealed(cell);
            await NextFrame();
        }
    }

    /// <summary>Ends the light's run to the present cell at once.</summary>
    public void Skip()
    {
        isSkipping = true;
        spinAnimation?.Complete();
        isSkipping = false;
    }

    Sequence RunTo(RouletteCell target, int brakingSteps)
    {
        List<RouletteCell> path = [];
        var current = LitCell ?? target;
        int arrivalsLeft = CanReach(target) ? random.Next(FewestLaps, MostLaps + 1) + 1 : 0;
        while (arrivalsLeft > 0)
        {
            path.Add(current);
            current = NextUnclaimed(current);
            if (current == target) arrivalsLeft--;
        }
        var sequence = this.Sequence();
        foreach (var (step, cell) in path.Index())
        {
            sequence.Call(() => { if (!isSkipping) Light(cell); });
            sequence.Wait(RollDelay + BrakingStepDelay * Math.Max(0, step + 1 + brakingSteps - path.Count));
        }
        return sequence;
    }
}
