using System.Security.Cryptography;
using System.Text;

namespace Services;

public static class DeviceId
{
    const int DeviceIdHashBytes = 8;

    /// <summary>Stands for the device in analytics and logs, which must not get the id itself: that signs the player in.</summary>
    public static string GetHashedDeviceId(this ByDeviceIdProvider device) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(device.MachineId)), 0, DeviceIdHashBytes);
}
