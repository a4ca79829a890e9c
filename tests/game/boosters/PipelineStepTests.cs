/*
 * Sends one number through the stat pipeline in three ways, by `Process` alone, by the single
 * steps of the holder and by `Modified`, and wants the same result from each.
 */
using Tests.Game.Units;

namespace Tests.Game.Boosters;

public class PipelineStepTests : Yard
{
    [Fact]
    public void Single_steps_of_the_pipeline_come_to_the_same_as_the_whole()
    {
        const ParamType Stat = ParamType.PickUpRadius;
        var holder = Hero.EffectsHolder;
        var tags = new HashSet<string>();
        double singly = 10.0;
        // The order matters: 10 + 0.5 = 10.5, times 1.5 is 15.75, times 1.5 is 23.625, divided by
        // 1.5 is 15.75 again.
        foreach (var step in new[] { ModificatorType.Abs, ModificatorType.PctStack, ModificatorType.Pct, ModificatorType.InversePlus })
        {
            Hero.AddEffect(new ParamModificatorBoosterData { parameterType = Stat, modificationType = step, value = 0.5 });
            ParamModificatorBooster.Process(0.5, step, ref singly);
        }
        double value = (10 + holder.GetAbsModifier(Stat, tags, null)) * (1 + holder.GetPctStackModifier(Stat, tags, null));
        holder.ProcessPct(Stat, tags, null, ref value);
        holder.ProcessInversePlus(Stat, tags, null, ref value);
        Assert.Equal([15.75, 15.75, 15.75], [singly, value, holder.Modified(Stat, 10)]);
    }
}
