/*
 * Draws numbers from a table of 55 integers that the seed fills. The constructor mixes the table;
 * from then on the draws go through InternalSample, which overwrites one entry each time, so
 * earlier draws decide later ones. DeterministicRandom hands its draws to a SeedwiseRandom, which
 * ResetBySeed replaces.
 */
namespace Util;

/// <summary>
/// A subtractive generator whose sequence is written down here, so that a seed gives the same draws on every machine and runtime.
/// </summary>
public sealed class SeedwiseRandom : Random
{
    const int MBIG = int.MaxValue, MSEED = 161803398;

    readonly int[] seedArray = new int[56];         // counted from 1
    /// <summary>
    /// The two cursors keep a gap of 21 around the ring: the first draw takes slots 1 and 22.
    /// </summary>
    int inext, inextp = 21;

    public SeedwiseRandom() : this(Environment.TickCount) { }

    public SeedwiseRandom(int seed) : base(0)
    {
        // Math.Abs throws on int.MinValue, hence the special case. Seeds 5 and -5 give the same
        // sequence.
        int mj = MSEED - (seed == int.MinValue ? MBIG : Math.Abs(seed)), mk = 1;
        seedArray[55] = mj;
        for (int i = 1; i < 55; i++)
        {
            // 21 and 55 share no factor, so slots 21, 42, 8 and so on are filled once each, and
            // slot 55 keeps its value.
            int at = 21 * i % 55;
            seedArray[at] = mk;
            (mj, mk) = (mk, Wrapped(mj - mk));
        }
        for (int round = 0; round < 4; round++)
            for (int i = 1; i < 56; i++) seedArray[i] = Wrapped(seedArray[i] - seedArray[1 + (i + 30) % 55]);
    }

    public override int Next() => InternalSample();

    public override int Next(int maxValue)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(maxValue);
        return (int)(Sample() * maxValue);
    }

    public override int Next(int minValue, int maxValue)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(minValue, maxValue);
        long range = (long)maxValue - minValue;
        // A single draw has too few values for a wider range, so below two are joined, one for
        // size and one for sign.
        if (range <= MBIG) return minValue + (int)(Sample() * range);
        int x = InternalSample();
        if (InternalSample() % 2 == 0) x = -x;
        // The sum runs from 0 to 4294967292, so the fraction stays below 1 and maxValue is not
        // reached.
        return (int)((long)((x + 2147483646.0) / 4294967293.0 * range) + minValue);
    }

    public override double NextDouble() => Sample();

    public override void NextBytes(byte[] buffer)
    {
        ArgumentNullException.ThrowIfNull(buffer);
        for (int i = 0; i < buffer.Length; i++) buffer[i] = (byte)InternalSample();
    }

    protected override double Sample() => InternalSample() * (1.0 / MBIG);

    int InternalSample()
    {
        inext = inext % 55 + 1;
        inextp = inextp % 55 + 1;
        int drawn = seedArray[inext] - seedArray[inextp];
        // Lowering MBIG by one keeps Sample below 1.
        return seedArray[inext] = Wrapped(drawn == MBIG ? drawn - 1 : drawn);
    }

    static int Wrapped(int n) => n < 0 ? n + MBIG : n;
}

/// <summary>A SeedwiseRandom that can begin again. It goes wherever a Random does.</summary>
public sealed class DeterministicRandom(int seed) : Random(0)
{
    public DeterministicRandom() : this(Environment.TickCount) { }

    public SeedwiseRandom Random { get; set; } = new(seed);

    /// <summary>
    /// The same seed brings the same draws again from the first.
    /// </summary>
    public void ResetBySeed(int seed) => Random = new(seed);

    public override int Next() => Random.Next();
    public override int Next(int maxValue) => Random.Next(maxValue);
    public override int Next(int minValue, int maxValue) => Random.Next(minValue, maxValue);
    public override double NextDouble() => Random.NextDouble();
    public override void NextBytes(byte[] buffer) => Random.NextBytes(buffer);
    public double NextDouble(double min, double max) => (max - min) * NextDouble() + min;
    public float NextFloat(float min, float max) => (float)NextDouble(min, max);

    protected override double Sample() => NextDouble();
}
