using Tests;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestCollectionOrderer(typeof(LongestFirst))]

namespace Tests;

/// <summary>
/// Classes are run side by side. Those that take longest begin, or else one of them would still run while the other cores are idle.
/// </summary>
public sealed class LongestFirst : ITestCollectionOrderer
{
    static readonly Type[] longest =
    [
        typeof(Game.MomentTests), typeof(Game.MomentTests.InGerman), typeof(Game.MomentTests.TheOthersInGerman),
        typeof(Game.RestlessTests), typeof(Game.Episodes.RunTests), typeof(Game.Core.LoudnessTests), typeof(Content.SoundTests),
    ];

    public IReadOnlyCollection<TTestCollection> OrderTestCollections<TTestCollection>(IReadOnlyCollection<TTestCollection> collections)
        where TTestCollection : ITestCollection =>
        [.. collections.OrderByDescending(collection => longest.Any(type => collection.TestCollectionDisplayName.Contains($" {type} ")))];
}
