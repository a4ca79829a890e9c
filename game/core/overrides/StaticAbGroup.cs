namespace Util;

/// <summary>Puts every machine into one of two groups for good, without asking anybody.</summary>
public sealed class StaticAbGroup(ByDeviceIdProvider device)
{
    public enum Group { A, B }

    public Group UserGroup { get; } = (Group)(device.MachineId[^1] % 2);
}
