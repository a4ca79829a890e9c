/*
 * Turns key presses into weapons and boosters, as the config lists them, and into changes of the
 * speed that PauseManager keeps. Tick decides whether a key counts and passes it to Handle, which
 * tries the weapons, then the boosters, then the speed keys. Register lists the same keys as notes
 * in the console.
 */
namespace Cheats;

/// <summary>With `--dev`, keys hand the hero weapons and boosters, and change the speed of the world until the scene ends.</summary>
sealed class CheatWeaponsManager(
    CheatsWeapons config, BuildMode build, Canvas canvas, Player player, BoosterEffectsApplier applier, BattleRunData run,
    GameResourcesModule resources, EquipmentModule equipment, PauseManager pauses) : ICheats, ITick
{
    /// <summary>
    /// From a speed of 1, four doublings reach 16 and four halvings reach 1/16; further presses
    /// change nothing.
    /// </summary>
    const float Slowest = 1 / 16f, Fastest = 16;

    public void Register(CheatSheet sheet)
    {
        sheet.Section("Keys").Note($"{Hotkey.KpMultiply}, {Hotkey.KpDivide}: double or halve the speed, which is {pauses.Speed} now");
        foreach (var entry in config.CheatWeapons) sheet.Note($"{entry.Key}: {entry.WeaponData.Id}, {entry.grade}");
        foreach (var entry in config.CheatBoosters) sheet.Note($"{entry.Key}: {entry.count} x {entry.Booster.Id}");
    }

    public void Tick(float dt)
    {
        // Keys typed into a living text field, such as one in the console, must not hand out
        // weapons.
        bool isTyping = canvas.Focus is TextInput { Alive: true };
        if (canvas.Input.Hotkey != Hotkey.None && build.IsDevelopment && !isTyping && player.Health != null) Handle(canvas.Input.Hotkey);
    }

    /// <summary>A main weapon is only held, until the scene ends. A special one is given and worn.</summary>
    public void Give(CheatsWeapons.CheatWeaponData weapon)
    {
        if (weapon.WeaponData is SpecialWeaponConfig special)
        {
            run.RemoveController(special.EquipType.GetWeaponType(), hardDelete: true);
            equipment.Equip(special.EquipType, resources.Add(special, 1, weapon.grade));
        }
        else player.Hands.Claim(weapon, WeaponType.Main);
    }

    void Handle(Hotkey key)
    {
        if (config.CheatWeapons.FirstOrDefault(entry => entry.Key == key) is { } weapon)
        {
            Give(weapon);
            // A special weapon ends the key's work here. After a main one the search goes on, so
            // one key can give a main weapon and boosters together.
            if (weapon.WeaponData is SpecialWeaponConfig) return;
        }

        // Each entry with this key counts, unlike the weapons, where the first one wins.
        foreach (var entry in config.CheatBoosters.Where(entry => entry.Key == key))
            for (int i = 0; i < entry.count; i++) applier.Process(player, entry.Booster);

        if (key == Hotkey.KpMultiply) pauses.Speed = Math.Min(pauses.Speed * 2, Fastest);
        if (key == Hotkey.KpDivide) pauses.Speed = Math.Max(pauses.Speed / 2, Slowest);
    }
}
