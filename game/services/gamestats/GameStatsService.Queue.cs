/*
 * Keeps accepted records in memory and moves them to the behaviour in chunks. Enqueue adds a
 * record and flushes when the queue is long enough or the record is urgent; the driver also
 * flushes by timer and on pause. Flush submits from the front and then asks for an upload, which
 * is throttled by the time of the last one. Records leave the queue only after their chunk was
 * accepted, so a failure leaves them for the next flush.
 */
namespace Services.GameStats;

partial class GameStatsService
{
    const int DropsPerWarning = 50;

    readonly List<GameStatRecord> pending = [], chunk = [];
    /// <summary>
    /// Negative infinity lets the first upload through whatever the interval is.
    /// </summary>
    double lastUploadTime = double.NegativeInfinity;

    public int PendingCount => pending.Count;
    public int DroppedCount { get; private set; }

    /// <summary>Hands the queue to the behaviour and asks for an upload: not too soon after the last one, unless it is forced.</summary>
    public Callback Flush(bool force = false)
    {
        if (State != ServiceState.Success || Behaviour == null) return Callback.Failed.WithError("GameStatsService is not initialized");
        // A forced flush asks for an upload even with an empty queue, because records submitted
        // earlier may still await one that was throttled.
        if (pending.Count == 0) return force ? Upload(force) : Callback.Success;
        if (!Behaviour.IsReady) return Callback.Failed.WithError($"{BehaviourName} is not ready, {pending.Count} events kept in queue");
        while (pending.Count > 0)
        {
            chunk.Clear();
            chunk.AddRange(pending.Take(GameStatsLimits.SubmitChunkSize));
            // Chunks accepted before this one are already out of the queue, but no upload is asked
            // for. If the third of 30, 30 and 10 fails, 10 records stay.
            if (Behaviour.Submit(chunk) is { IsFailed: true } failure)
            {
                Log.Warn($"{Prefix} submit failed: {failure.Error}. {pending.Count} events kept in queue");
                return failure;
            }
            pending.RemoveRange(0, chunk.Count);
            Verbose($"submitted {chunk.Count} to {BehaviourName}: {string.Join("; ", chunk)} ({pending.Count} left in queue)");
        }
        return Upload(force);
    }

    /// <summary>A success means that the record was taken, even if the flush after it fails.</summary>
    internal Callback Enqueue(GameStatRecord record, bool immediate)
    {
        // Has to come first: it proves that the service is initialized and the name is in the
        // catalogue, on which the lookup and Config below rely.
        if (Refusal(record) is { } why) return Callback.Failed.WithError(why);
        immediate |= byName[record.EventName].FlushImmediately;
        MakeRoom();
        pending.Add(record);
        Verbose($"enqueue {record} (pending {pending.Count})");
        bool due = immediate || pending.Count >= Config!.FlushThreshold;
        if (due && Flush(immediate) is { IsFailed: true } failure) Verbose($"deferred flush: {failure.Error}");
        return Callback.Success;
    }

    void MakeRoom()
    {
        int capacity = Math.Max(1, Config!.MaxPendingEvents);
        if (pending.Count < capacity) return;
        pending.RemoveAt(0);
        // Warns at drop 1, 50, 100 and so on, so that a full queue does not flood the log.
        if (++DroppedCount == 1 || DroppedCount % DropsPerWarning == 0)
            Log.Warn($"{Prefix} queue is full ({capacity}), dropping oldest events. Dropped so far: {DroppedCount}");
    }

    Callback Upload(bool force)
    {
        // With the last upload at 100 s, an interval of 30 and the time at 110, 20 s are left. The
        // skipped upload still counts as success, since the records have been submitted.
        double left = lastUploadTime + Config!.MinUploadIntervalSeconds - Scope.Loop.RealTime;
        if (!force && left > 0)
        {
            Verbose($"upload throttled, {left:0.#} s left of the min interval");
            return Callback.Success;
        }
        var result = Behaviour!.Upload();
        if (result.IsFailed) return result;
        // Set only after a success, so a failed request does not start the interval.
        lastUploadTime = Scope.Loop.RealTime;
        Verbose($"upload requested from {BehaviourName}");
        return result;
    }
}

/// <summary>Flushes now and then, and when the game is put aside.</summary>
sealed class GameStatsFlushDriver(
    GameStatsService service, GameEngineEventListener listener, MainLoop loop, float intervalSeconds, bool flushOnPause)
{
    double due;

    public bool IsRunning { get; private set; }

    public void Start()
    {
        // A second Start would subscribe the handlers twice.
        if (IsRunning) return;
        IsRunning = true;
        due = loop.RealTime + intervalSeconds;
        if (flushOnPause) listener.OnPause += OnPause;
        if (intervalSeconds > 0) listener.OnUpdate += OnUpdate;
    }

    public void Stop()
    {
        IsRunning = false;
        listener.OnPause -= OnPause;
        listener.OnUpdate -= OnUpdate;
    }

    void OnUpdate()
    {
        if (loop.RealTime < due) return;
        // Counted from now and not from the missed time, so a long stall leads to one flush and
        // not to several.
        due = loop.RealTime + intervalSeconds;
        if (service.PendingCount > 0) Report("timer", service.Flush());
    }

    void OnPause(bool paused)
    {
        if (paused) Report("pause", service.Flush(force: true));
    }

    void Report(string reason, Callback result)
    {
        if (result.IsFailed) loop.Log.Info($"[GameStatsFlushDriver] {reason} flush deferred: {result.Error}");
    }
}
