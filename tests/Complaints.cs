namespace Tests;

/// <summary>Sentences that say what is wrong, each of which would be lost in the list that an assertion shortens.</summary>
static class Complaints
{
    public static void AssertNone(this IEnumerable<string> complaints)
    {
        string all = string.Join('\n', complaints);
        Assert.True(all.Length == 0, all);
    }
}
