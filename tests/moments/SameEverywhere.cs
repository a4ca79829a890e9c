using System.Globalization;
using System.Runtime.CompilerServices;

namespace Moments;

static class SameEverywhere
{
    /// <summary>Moments and tests read and write the same on every developer's machine.</summary>
    [ModuleInitializer]
    public static void UseInvariantCulture() =>
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;
}
