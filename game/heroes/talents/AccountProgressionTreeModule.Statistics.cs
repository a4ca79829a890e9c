using Battle;

namespace Meta.AccountProgression;

// What the bought talents do to the hero's statistics. These are read many times a frame, so they are summed up when a talent is bought.
partial class AccountProgressionTreeModule : IParamsModifier, IParamSteps
{
    readonly record struct Effect(double Abs, double PctStack, double Factor, double Divisor);

    static readonly Effect none = new(0, 0, 1, 1);

    readonly Dictionary<ParamType, Effect> effects = [];

    public double GetAbsModifier(ParamType type, IReadOnlySet<string> tags, Unit? enemy) => On(type).Abs;
    public double GetPctStackModifier(ParamType type, IReadOnlySet<string> tags, Unit? enemy) => On(type).PctStack;
    public void ProcessPct(ParamType type, IReadOnlySet<string> tags, Unit? enemy, ref double value) => value *= On(type).Factor;
    public void ProcessInversePlus(ParamType type, IReadOnlySet<string> tags, Unit? enemy, ref double value) => value /= On(type).Divisor;

    public void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon = null)
    {
        var (abs, pctStack, factor, divisor) = On(type);
        value = (value + abs) * (1 + pctStack) * factor / divisor;
    }

    public bool PierceEnabled(BaseWeaponCharacteristics? weapon) => false;
    public void ProcessResist(string? tag, ref double value, ResistModifier modifier) { }

    Effect On(ParamType type) => effects.GetValueOrDefault(type, none);

    void SumUp()
    {
        effects.Clear();
        foreach (var node in Bought(State))
        {
            if (node.template is not AccountProgressionTreeTemplateParams talent) continue;
            var (sum, value) = (On(talent.parmaType), node.templateValue);
            effects[talent.parmaType] = talent.modificatorType switch
            {
                ModificatorType.Abs => sum with { Abs = sum.Abs + value },
                ModificatorType.PctStack => sum with { PctStack = sum.PctStack + value },
                ModificatorType.Pct => sum with { Factor = sum.Factor * (1 + value) },
                _ => sum with { Divisor = sum.Divisor * (1 + value) },
            };
        }
    }
}
