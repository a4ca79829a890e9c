using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>Goes with each upload, so that a start can tell whether the server's copy came from here.</summary>
public interface IConnectionSourceProvider
{
    string ConnectionSource { get; }
}

/// <summary>
/// The machine's name and a hash of this installation, which reveals nothing
/// of the player's id. Two folders are two devices, even with the same id.
/// </summary>
sealed class ByDeviceIdAndModelConnectionSourceProvider(ByDeviceIdProvider device, GameFolders folders) : IConnectionSourceProvider
{
    public string ConnectionSource => $"{Environment.MachineName} _ {InstallationHash()}";

    string InstallationHash()
    {
        string path = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folders.Player));
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(device.GetIdAndNickName().Id + path)), 0, 6);
    }
}
