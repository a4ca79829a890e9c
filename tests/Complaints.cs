namespace Tests;

/// <summary>Fails with every complaint in full, because an assertion on a list would shorten it.</summary>
static class Complaints
{
    public static void AssertNone(this IEnumerable<string> complaints)
    {
        string all = string.Join('\n', complaints);
        Assert.True(all.Length == 0, all);
    }
}
