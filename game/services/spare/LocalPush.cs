namespace Services.Push;

public interface ILocalPushService : IDisposable
{
    void CreatePush(string title, string message, DateTime fireTime);
    void CancelAllNotifications();
}

public class LocalDummy : ILocalPushService
{
    public virtual void CreatePush(string title, string message, DateTime fireTime) { }
    public void CancelAllNotifications() { }
    public void Dispose() { }
}

/// <summary>Works out when a push would come, and schedules nothing.</summary>
public sealed class AndroidPushService(ITimeProvider time) : LocalDummy
{
    public override void CreatePush(string title, string message, DateTime fireTime)
    {
        if (fireTime > time.GetTime()) PushUtility.SetSilent(ref fireTime, time.GetTime(), TimeZoneInfo.Local);
    }
}

public static class PushUtility
{
    const int Morning = 10, Night = 23;

    /// <summary>Moves a time out of this morning and out of the coming night. Later nights are left alone. Both times are UTC.</summary>
    public static void SetSilent(ref DateTime fireTime, DateTime now, TimeZoneInfo zone)
    {
        var today = TimeZoneInfo.ConvertTimeFromUtc(now, zone).Date;
        var local = TimeZoneInfo.ConvertTimeFromUtc(fireTime, zone);
        var nextMorning = today.AddDays(1).AddHours(Morning);
        if (local > today.AddHours(Night) && local < nextMorning) local = nextMorning;
        if (local < today.AddHours(Morning)) local = today.AddHours(Morning);
        fireTime = TimeZoneInfo.ConvertTimeToUtc(local, zone);
    }
}
