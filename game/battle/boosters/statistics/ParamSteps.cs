namespace Battle;

/// <summary>
/// What some modifiers do to a statistic, as one number for each of the pipeline's four steps. The default changes nothing. `Pct` and
/// `InversePlus` compound: 0.1 and 0.1 make 0.21.
/// </summary>
public readonly record struct ParamSteps(double Abs, double PctStack, double Pct, double InversePlus)
{
    public static ParamSteps Of(ModificatorType step, double modifier) => step switch
    {
        ModificatorType.Abs => new(modifier, 0, 0, 0),
        ModificatorType.PctStack => new(0, modifier, 0, 0),
        ModificatorType.Pct => new(0, 0, modifier, 0),
        ModificatorType.InversePlus => new(0, 0, 0, modifier),
        _ => throw new ArgumentOutOfRangeException(nameof(step), step, null),
    };

    public static ParamSteps operator +(in ParamSteps a, in ParamSteps b) =>
        new(a.Abs + b.Abs, a.PctStack + b.PctStack, Compound(a.Pct, b.Pct), Compound(a.InversePlus, b.InversePlus));

    /// <summary>
    /// As v + v * m, not v * (1 + m): 15 % more than 100 must not be a hair less than 115, as many values are cut to whole numbers.
    /// </summary>
    public double ApplyTo(double value)
    {
        value += Abs;
        value += value * PctStack;
        value += value * Pct;
        return value / (1 + InversePlus);
    }

    // -1 stays exactly -1, whatever is added to it, so that a stopped unit stands still.
    static double Compound(double a, double b) => b == -1 ? b : a + b * (1 + a);
}

/// <summary>A source of modifiers in the pipeline: a holder of boosters, or the talents.</summary>
public interface IParamSteps
{
    ParamSteps GetSteps(ParamType type, IReadOnlySet<string> tags, Unit? enemy);
}

/// <summary>Single steps of the pipeline.</summary>
public static class ParamStepsExtensions
{
    extension(IParamSteps source)
    {
        public double GetAbsModifier(ParamType type, IReadOnlySet<string> tags, Unit? enemy) => source.GetSteps(type, tags, enemy).Abs;
        public double GetPctStackModifier(ParamType type, IReadOnlySet<string> tags, Unit? enemy) =>
            source.GetSteps(type, tags, enemy).PctStack;
        public void ProcessPct(ParamType type, IReadOnlySet<string> tags, Unit? enemy, ref double value) =>
            value += value * source.GetSteps(type, tags, enemy).Pct;

        public void ProcessInversePlus(ParamType type, IReadOnlySet<string> tags, Unit? enemy, ref double value) =>
            value /= 1 + source.GetSteps(type, tags, enemy).InversePlus;
    }
}
