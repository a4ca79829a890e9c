/*
 * Merges gear at the Glue Bench, using the shelf that OutfittedMoment prepares. GlueBenchMoment
 * opens the bench, and each further class runs its base's Play before it picks more, so the
 * selection builds up along the chain.
 */
namespace Moments;

public class GlueBenchMoment : OutfittedMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.OpenGlueBench();
    }

    /// <summary>
    /// Taps a cell of this id and grade that is not selected yet. Calling it twice with the same
    /// arguments therefore picks two different copies, where otherwise the second tap would hit the
    /// first one again.
    /// </summary>
    protected static void Pick(Tester tester, string id, Grade grade) =>
        tester.Tap(tester.Find<GameResourceMergeElement>(
            cell => cell.Item.Id == id && cell.Item.Grade == grade && cell.State != ElementState.Selected));
}

/// <summary>One of two partners is laid out.</summary>
public class MergeChoosingMoment : GlueBenchMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        Pick(tester, "DoorKnocker_Wpn", Grade.Rare);
        Pick(tester, "DoorKnocker_Wpn", Grade.Rare);
    }
}

/// <summary>From Epic on, anything of the slot will do.</summary>
public sealed class MergeAnyPartnerMoment : GlueBenchMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        Pick(tester, "Riveter_Wpn", Grade.Epic);
    }
}

public sealed class MergeSuccessMoment : MergeChoosingMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        // The third copy: Prepare wears one Rare DoorKnocker and gives two more.
        Pick(tester, "DoorKnocker_Wpn", Grade.Rare);
        tester.Do(tester.FindButton("Merge").Click);
        // The waits add up, so the pictures come about 0.3, 0.55 and 0.85 after the click.
        foreach (float wait in new[] { 0.3f, 0.25f, 0.3f })
        {
            tester.Wait(wait);
            tester.Snap("gluing");
        }
        tester.Wait(1.5f);
    }
}

public sealed class MergeAllMoment : GlueBenchMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Tap("Merge all");
        tester.Wait(2);
    }
}
