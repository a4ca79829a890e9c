namespace UI.Roulettes;

/// <summary>Once it is told to stop, the light goes on as far as the cell that was drawn.</summary>
public sealed class STierRoulettePanel : RoulettePanelBase
{
    const float RollDelay = 0.05f, RollDelayAfterStop = 0.14f;

    public bool WasStopped { get; set; }

    public override void ResetView()
    {
        base.ResetView();
        WasStopped = false;
    }

    public async Task Roll(int index)
    {
        var target = Cells[index];
        var current = target;
        for (bool hasArrived = !CanReach(target) || NextUnclaimed(target) == target; !hasArrived;)
        {
            Light(current);
            current = NextUnclaimed(current);
            hasArrived = WasStopped && current == target;
            await Wait(WasStopped ? RollDelayAfterStop : RollDelay);
        }
        await Select(target);
    }
}
