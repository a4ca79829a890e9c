using System.Security.Cryptography;
using System.Text;

namespace Services;

public static class DeviceId
{
    const int DeviceIdHashBytes = 8;

    /// <summary>The device's id signs its player in, so analytics and logs only ever get this.</summary>
    public static string GetHashedDeviceId(this ByDeviceIdProvider device) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(device.MachineId)), 0, DeviceIdHashBytes);
}
