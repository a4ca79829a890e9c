/*
 * Tracks which frames the player has seen and when their time began, while ownership itself lies
 * in the game resources. A frame's time begins when it is received, or at a profile update if it
 * is worn and not yet running. Each start sets nextExpiry to the earliest possible date, so the
 * next Tick calls RemoveExpired. That pass removes what is over and sets nextExpiry to the soonest
 * end left, or to null. Boosters and might are drawn from the same list of frames.
 */
namespace Meta.Frame;

public sealed class FrameData
{
    public bool wasNewShown { get; set; }

    /// <summary>Not set until the time of the frame has begun.</summary>
    public TimeMark firstEquippedDateTime { get; set; }
}

public sealed class FrameState : StateBase
{
    public Dictionary<string, FrameData> framesData { get; set; } = [];
}

/// <summary>The time of one or more frames was over, and they were removed.</summary>
public readonly record struct FramesExpiredEvent;

/// <summary>The player's frames, one of each. All give boosters and might, not only the one he wears. Some last only for a time.</summary>
public sealed class FrameModule(
    FrameState state, GameResourcesModule resources, PlayerInfoModule info,
    ITimeProvider time, GlobalFrameConfig config, SavesManager saves, Scope account)
    : MetaModuleBase<FrameState>(state), IStart, ITick, IStartBoosterSource, IMightSource
{
    /// <summary>Null while no frame's time runs.</summary>
    DateTime? nextExpiry = DateTime.MinValue;

    StartBoosterStep IStartBoosterSource.Step => StartBoosterStep.Frames;

    void IStart.Start()
    {
        info.OnPlayerInfoUpdated += StartWornCountdown;
        account.Listen<GameResourceCountChanged>(change =>
        {
            if (change is { Diff: > 0, Resource: FramePersistentBuffItem frame }) Receive(frame);
        });
    }

    /// <summary>
    /// The base frame counts as active without being among the resources.
    /// </summary>
    public bool IsFrameActive(string frameId) => frameId == config.BaseFrame.Id || resources.Count(frameId) > 0;
    public bool IsFrameHasExpiredTime(string frameId) => config.GetFrame(frameId).ExpiredTime != null;

    /// <summary>
    /// A stored start is not enough: Receive stores one for a frame without an ExpiredTime too, and
    /// such a frame has no time running.
    /// </summary>
    public bool IsFrameHasFirstEquippedDateTime(string frameId) =>
        IsFrameHasExpiredTime(frameId) && State.framesData.TryGetValue(frameId, out var data) && data.firstEquippedDateTime.IsSet;

    public bool TryGetTimeLeft(string frameId, out TimeSpan timeLeft)
    {
        timeLeft = TimeSpan.Zero;
        if (!IsFrameActive(frameId) || !IsFrameHasFirstEquippedDateTime(frameId)) return false;
        timeLeft = State.framesData[frameId].firstEquippedDateTime.Left(config.GetFrame(frameId).ExpiredTime!.Value, time);
        return timeLeft > TimeSpan.Zero;
    }

    /// <summary>The player's frames, or with a state those of somebody else. The base frame comes last.</summary>
    public IEnumerable<FramePersistentBuffItem> GetAllFramePersistentBuffItems(GameResourcesState? items = null) =>
        resources.GetAllUnStackableOf<FramePersistentBuffItem>(items).Append(config.BaseFrame);

    public bool ShouldShowPoi()
    {
        foreach (var frameId in State.framesData.Keys)
            if (ShouldShowPoi(frameId)) return true;
        return false;
    }

    /// <summary>
    /// A frame without an entry counts as not yet seen.
    /// </summary>
    public bool ShouldShowPoi(string frameId) =>
        State.framesData.GetValueOrDefault(frameId) is not { wasNewShown: true } && IsFrameActive(frameId);

    public void MarkNewFramesWasShown()
    {
        // DataOf adds missing entries, so the base frame gets one here as well.
        foreach (var frame in GetAllFramePersistentBuffItems()) DataOf(frame.Id).wasNewShown = true;
        State.SetChanged();
    }

    /// <summary>
    /// Distinct is needed because the base frame is appended even if the player also owns it as an
    /// item.
    /// </summary>
    IEnumerable<(BoosterEffectData Booster, int Stacks)> IStartBoosterSource.GetStartBoosters() =>
        GetAllFramePersistentBuffItems().Distinct().SelectMany(frame => frame.Boosters).Select(booster => (booster, 1));

    /// <summary>
    /// A foreign player without a resources state gets an empty one, leaving the base frame only.
    /// Passing null would count this player's own frames.
    /// </summary>
    double IMightSource.GetShare(MightStep step, MightSources states) => step == MightStep.Frames
        ? GetAllFramePersistentBuffItems(states.IsForeign ? states.Other<GameResourcesState>() ?? new() : null)
            .Distinct().Sum(frame => frame.BasePowerPctStack)
        : 0;

    void ITick.Tick(float dt)
    {
        if (nextExpiry is { } due && due <= time.GetTime()) RemoveExpired();
    }

    /// <summary>A second copy begins the time anew.</summary>
    void Receive(FramePersistentBuffItem frame)
    {
        StartCountdown(frame.Id);
        var copies = resources.GetAllUnStackableWithDataOf<FramePersistentBuffItem>().Where(owned => owned.Definition == frame);
        // The first copy stays and the rest go. The array is made beforehand because removal
        // changes the collection being read.
        foreach (var (copy, _) in copies.Skip(1).ToArray()) resources.RemoveUnStackable(copy);
    }

    void StartWornCountdown()
    {
        string worn = info.GetFrame();
        // Profile updates also come from a new name or avatar, so a time already running must not
        // be started again.
        if (IsFrameActive(worn) && IsFrameHasExpiredTime(worn) && !IsFrameHasFirstEquippedDateTime(worn)) StartCountdown(worn);
    }

    void StartCountdown(string frameId)
    {
        DataOf(frameId).firstEquippedDateTime = time.GetTime();
        nextExpiry = DateTime.MinValue;
        State.SetChanged();
    }

    void RemoveExpired()
    {
        nextExpiry = null;
        bool anyGone = false;
        foreach (var (item, frame) in resources.GetAllUnStackableWithDataOf<FramePersistentBuffItem>().ToArray())
        {
            // After this check, and since the loop covers owned frames only, a false from
            // TryGetTimeLeft can only mean that the time is over.
            if (!IsFrameHasFirstEquippedDateTime(frame.Id)) continue;
            if (TryGetTimeLeft(frame.Id, out var left))
            {
                // The cap keeps the date within range. A frame with 1000 days left is just looked
                // at again after 365 and gets a new date then.
                var ends = time.GetTime().AddDays(Math.Min(left.TotalDays, 365));
                if (nextExpiry == null || ends < nextExpiry) nextExpiry = ends;
                continue;
            }
            // Open until the end of this iteration, so the entry, the item and the worn frame
            // change in one step.
            using var step = saves.InOneStep();
            State.framesData.Remove(frame.Id);
            State.SetChanged();
            resources.RemoveUnStackable(item);
            if (info.GetFrame() == frame.Id) info.SetFrame(config.BaseFrame.Id);
            anyGone = true;
        }
        if (anyGone) account.Publish(new FramesExpiredEvent());
    }

    FrameData DataOf(string frameId) => State.framesData.GetValueOrDefault(frameId) ?? (State.framesData[frameId] = new());
}
