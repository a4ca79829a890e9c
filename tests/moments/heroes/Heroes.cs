namespace Moments;

/// <summary>Otto on the podium.</summary>
public sealed class OttoAtTheDockMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        OttoInTheYardMoment.Choose(account);
    }

    public override void Play(Tester tester)
    {
        tester.Wait(1.1f);
        tester.Snap("waving");
        tester.Wait(2);
    }
}
