namespace Moments;

/// <summary>Sets up fights in the yard, for moments, figures and tests.</summary>
public static class Arena
{
    /// <summary>The fighters of the first three episodes, the common ones more often.</summary>
    static readonly string[] mix =
        ["Fidget", "Snapper", "Fidget", "Snapper", "Backchat", "Fidget", "Snapper", "QueueJumper", "Fidget", "Huff", "Snapper", "Backchat"];

    public static Player Hero(this Tester tester) => tester.Get<Player>();

    public static EnemyTemplate Template(this Tester tester, string kind) =>
        tester.Get<DefinitionsProvider>().Get<EnemyTemplate>(kind + "_Enemy");

    /// <summary>It arrives a moment later: until it is `IsActive`, it can neither be hit nor attack.</summary>
    public static Enemy Spawn(this Tester tester, string kind, float x, float z, Util.FSMDataObject? mind = null)
    {
        Enemy enemy = null!;
        tester.Do(() => enemy = tester.Get<EnemyFactory>().Spawn(tester.Template(kind), new Vector3(x, 0, z), overrideAI: mind));
        return enemy;
    }

    /// <summary>Rows of them, from the far end of the yard on.</summary>
    public static void SpawnCrowd(this Tester tester, int count)
    {
        for (int i = 0; i < count; i++) tester.Spawn(i == 0 ? "Sulk" : mix[(i + i / 10) % mix.Length], i % 10 - 4.5f, i / 10 * 0.85f - 9);
    }

    /// <summary>The hero does not shoot, and nothing hurts her.</summary>
    public static void Truce(this Tester tester, bool on = true)
    {
        tester.HoldFire(on);
        tester.Hero().Health!.CanIgnoreDamage = on;
    }

    public static void HoldFire(this Tester tester, bool hold = true) => tester.Hero().MainWeapon!.IsEnable = !hold;

    /// <summary>Plays on, and keeps a series of pictures.</summary>
    public static void Film(this Tester tester, string name, int pictures, float secondsApart)
    {
        for (int i = 0; i < pictures; i++)
        {
            tester.Wait(secondsApart);
            tester.Snap($"{name}{i:00}");
        }
    }
}
