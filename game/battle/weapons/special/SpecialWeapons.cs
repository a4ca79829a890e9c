namespace Battle;

/// <summary>
/// Runs the special and the ultimate weapon in a stage, and is what the HUD's buttons ask and
/// call. So a use goes on, and charges come back, whether or not the HUD is shown.
/// </summary>
public sealed class SpecialWeapons(
    Scope scope, BattleRunData run, Player player, EquipmentModule equipment, DefinitionsProvider definitions, GlobalMessageBus bus)
        : IStart, ITick
{
    static readonly WeaponType[] slots = [WeaponType.Special, WeaponType.Ultimate];

    bool controllersInitialized;

    /// <summary>The run's controller of that slot, made from the equipped item if there is none yet. Null for an empty slot.</summary>
    public SpecialWeaponController? Get(WeaponType type)
    {
        if (run.TryGetController(type, out var controller)) return controller;
        return player.Health != null && equipment[type.GetEquipType()]?.ItemData is { } item
            ? run.GetOrCreateController(type, player, definitions.Get<SpecialWeaponConfig>(item.DefId), item) : null;
    }

    /// <summary>Also false while the other of the two weapons is in use, unless that one is not taken into the hands.</summary>
    public bool CanUse(WeaponType type) => player.IsAlive && Get(type) is { Active: true, CanUse: true }
        && Get(type == WeaponType.Special ? WeaponType.Ultimate : WeaponType.Special) is not { IsInUse: true, Config.isFakeWeapon: false };

    public bool Use(WeaponType type)
    {
        if (!CanUse(type)) return false;
        var controller = Get(type)!;
        controller.OnUse(player);
        bus.PushMessage(new OnSpecialWeaponUseMessage(type, controller.Config, controller.Characteristics));
        return true;
    }

    void IStart.Start()
    {
        scope.Listen<EnemyKilledEvent>(killed => ForAll(killed, static (controller, e) => controller.Handle(e)));
        scope.Listen<GameResourceCountChanged>(changed => ForAll(changed, static (controller, e) => controller.Handle(e)));
        scope.Listen<EquipmentChanged>(OnEquipmentChanged);
        scope.Listen<SceneEnding>(_ => Leave());
    }

    void ITick.Tick(float dt)
    {
        if (player.Health == null) return;
        if (!controllersInitialized) ForAll(player, static (controller, hero) => controller.OnScopeChanged(hero));
        controllersInitialized = true;
        ForAll(dt, static (controller, seconds) => controller.ReloadOverTime(seconds));
        foreach (var type in slots) Get(type)?.Update(dt);
    }

    void Leave()
    {
        foreach (var type in slots)
            if (run.TryGetController(type, out var controller)) controller.OnLvlEnd();
    }

    void OnEquipmentChanged(EquipmentChanged e)
    {
        if (e.equipType is not (EquipType.SpecialWeapon or EquipType.UltimateWeapon)) return;
        var type = e.equipType.GetWeaponType();
        run.RemoveController(type, hardDelete: true);
        player.UpdateWeapon(type);
    }

    /// <summary>Also for controllers that are parked while a lent weapon takes their place.</summary>
    void ForAll<T>(T value, Action<SpecialWeaponController, T> work)
    {
        foreach (var type in slots)
        {
            if (run.TryGetController(type, out var controller)) work(controller, value);
            if (run.ParkedController(type) is { } parked) work(parked, value);
        }
    }
}
