namespace Moments;

/// <summary>The hero alone among crates. Keys steer.</summary>
public class YardMoment : Moment
{
    public override Scene FirstScene => new BattleScene();

    public override void Play(Tester tester) => tester.Wait();
}
