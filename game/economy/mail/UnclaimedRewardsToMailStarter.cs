using IronwakeServerShared.Services;

namespace Meta.Mail;

/// <summary>A module whose feature can end with rewards still waiting. UnclaimedRewardsToMailStarter finds it by itself.</summary>
public interface IUnclaimedRewardsToMailModule
{
    /// <summary>Marks what it puts into the letters as taken. The caller posts them.</summary>
    bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems);
}

/// <summary>At each arrival in the hub, posts what was left unclaimed in features that have ended.</summary>
sealed class UnclaimedRewardsToMailStarter(
    IReadOnlyList<IUnclaimedRewardsToMailModule> modules, LocalMailModule mailbox, SavesManager saves, Log log) : IStart
{
    public void Start()
    {
        foreach (var module in modules)
        {
            try { Collect(module); }
            catch (Exception e) { log.Error(module, e); }       // the others' letters go out all the same
        }
    }

    void Collect(IUnclaimedRewardsToMailModule module)
    {
        using var step = saves.InOneStep();
        if (!module.TryGiveUnclaimedRewardsAfterFinishedEvent(out var letters)) return;
        foreach (var letter in letters) mailbox.AddLocalMail(letter);
    }
}
