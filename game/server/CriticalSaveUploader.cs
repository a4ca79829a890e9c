namespace Server;

/// <summary>
/// For moments whose save has to reach the server. It sends nothing itself: the
/// save is on the disk within seconds, and the next change of scene uploads everything.
/// </summary>
public sealed class CriticalSaveUploader(ServerManager server, SavesManager saves, Log log)
{
    public bool IsUploadPending => false;
    public bool IsUploadAllowed => server.IsUsed && !saves.disableSave;
    public bool CanUploadNow => server.IsOnline && !server.IsSaveSending;

    public void RequestUpload(string reason) => log.Info($"[{nameof(CriticalSaveUploader)}] {reason} goes with the next upload");
}
