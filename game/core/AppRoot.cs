namespace Core;

/// <summary>Opens the player's account. Before that, no state can be loaded.</summary>
public sealed class AppRoot(Scope application)
{
    public const string PackageName = "Ironwake";
    public static readonly Version GameVersion = typeof(AppRoot).Assembly.GetName().Version!;

    /// <summary>
    /// Makes all modules, which load their states. Call it only once it is settled who plays and which of his saves counts.
    /// </summary>
    public Scope OpenAccount()
    {
        var lastSave = application.Get<LocalSaveProvider>().ReadCounter() ?? new();
        var serializer = application.Get<StatesSerializer>();
        serializer.CompareClocks(lastSave.SavedAt.Time, lastSave.SetBacks);
        var account = application.Open("account", services => { foreach (var installer in Subsystems.All) installer.Account(services); });
        var saves = account.Get<MetaCore>().SavesCounterState;
        saves.SetBacks = lastSave.SetBacks;
        application.Get<ITimeProvider>().SignIn(saves);
        try { account.StartWhole(); }
        catch
        {
            application.Get<LocalSaveProvider>().IsFrozen = true;
            account.Dispose();
            throw;
        }
        serializer.ForgetJump();
        return account;
    }
}
