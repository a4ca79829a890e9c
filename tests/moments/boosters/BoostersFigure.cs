/*
 * Prints what boosters cost in a running battle: reading a statistic, ticking the holder, and
 * whole frames of a fight. The local functions share the game, the holder and the weapon, so their
 * order matters. The holder is cleared between the fillings, which keeps each at 30 boosters,
 * while the cards add up: the second fight carries 12 + 3.
 */
namespace Moments;

/// <summary>What it costs to read a statistic through the hero's boosters, and to carry them.</summary>
sealed class BoostersFigure : Figure
{
    const int Reads = 1000;

    public override void Measure(string content) => new YardMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        tester.Wait();
        var holder = tester.Hero().EffectsHolder;
        var weapon = tester.Hero().Parameters.MainWeaponCharacteristics;
        // Damage falls to i = 0, 6, 12, 18 and 24, the five of the label. The others spread over
        // the ten parameters from CriticalHitChance on, none of which may be Damage.
        Add(i => i % 6 == 0 ? ParamType.Damage : ParamType.CriticalHitChance + i % 10);
        Read("30 boosters, 5 of them about the statistic");
        Print("ticking 30 boosters", $"{Cost(() => holder.Tick(0.001f)).Seconds * 1e9:0} ns");
        holder.Clear();
        Add(_ => ParamType.Damage);
        Read("30 boosters, all about the statistic");
        holder.Clear();
        tester.Do(() => new FiringRange(tester.Get<Scope>()).SpawnDummies());
        tester.TakeCards("1_Bolts", "2_Espresso", "3_TwoForOne", "4_Elbows", "6_Bouncy", "7_LuckySock", "10_Umbrella");
        tester.TakeCards("5_Grenade", "8_Shocker", "17_Skunk", "26_VoidAura", "34_Laser");
        Fight("a frame of shooting with 12 cards");
        tester.TakeCards("21_Molotov", "22_Firestarter", "25_Blizard");
        Fight("with three more that burn and slow");

        void Fight(string what)
        {
            var (seconds, bytes) = FrameCost(game, () => game.Frame(1 / 60f));
            Print(what, $"{seconds * 1e6:0} µs, {bytes:0.#} bytes");
        }

        void Add(Func<int, ParamType> about)
        {
            // The modification type changes every six boosters, so the five for Damage get 0, 1,
            // 2, 3 and 0.
            for (int i = 0; i < 30; i++)
                holder.AddEffect(new ParamModificatorBoosterData
                {
                    parameterType = about(i), modificationType = (ModificatorType)(i / 6 % 4), value = 0.1,
                });
        }

        void Read(string what)
        {
            // The time is divided down to one read, but the bytes stay the sum of the whole batch,
            // as the label says.
            var (seconds, bytes) = Cost(() => { for (int i = 0; i < Reads; i++) holder.Modified(ParamType.Damage, 22, weapon); });
            Print(what, $"{seconds / Reads * 1e9:0} ns a read, {bytes} bytes in {Reads} reads");
        }
    });
}
