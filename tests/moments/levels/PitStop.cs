/*
 * Walks the hero through a pit stop by steering the game's input: to the kiosk, where four
 * purchases are tapped, and then to the teapot, where the first card is taken. The coins are put
 * into the account beforehand. The night moment only opens its scene and waits.
 */
namespace Moments;

/// <summary>A rest between two fights: the kiosk, then the teapot, then the open gate.</summary>
public sealed class PitStopMoment : Moment
{
    public override Scene FirstScene => new BattleScene("PitStop_Scene");

    public override void Prepare(Scope account) => account.Get<GameResourcesModule>().Add("Coins_Res", 2550);

    public override void Play(Tester tester)
    {
        tester.Wait(1.5f);
        var level = tester.Get<Level>();
        tester.Snap("arrival");
        WalkTo(level.Find<PitStopShopUnit>()!);
        tester.Snap("kiosk");
        var prices = tester.Find<ShopWindow>().FindAll<PriceButton>().ToArray();
        // The buttons were gathered once, so the third one is tapped three times as the same
        // object.
        foreach (int row in new[] { 0, 2, 2, 2 }) tester.Tap(prices[row]);
        tester.Snap("bought");
        tester.Back();
        WalkTo(level.Find<PitStopAngelUnit>()!);
        tester.Wait(1);
        tester.Snap("teapot");
        tester.Tap(tester.Find<ProgressionWindow>().Cards[0]);
        tester.Wait(1.5f);

        void WalkTo(PitStopUnit unit)
        {
            var way = Vector3.Normalize(unit.Position - tester.Get<Player>().Position);
            // The minus turns world Z into stick Y: a unit in direction (0, 0, -1) gives Move (0,
            // 1).
            tester.Game.Input.Move = new(way.X, -way.Z);
            tester.WaitUntil(() => unit.IsActive);
            // Without this reset the hero would walk on past the unit.
            tester.Game.Input.Move = default;
            tester.Wait(0.6f);
        }
    }
}

/// <summary>The same garden in an episode that is played at night.</summary>
public sealed class PitStopNightMoment : Moment
{
    public override Scene FirstScene => new BattleScene("PitStopNight_Scene");
    public override void Play(Tester tester) => tester.Wait(1.5f);
}
