namespace Meta.AccountProgression;

// What the bought talents do to the hero's statistics. These are read many times a frame, so they are summed up when a talent is bought.
partial class AccountProgressionTreeModule : IParamsModifier, IParamSteps
{
    readonly ParamSteps[] effects = new ParamSteps[Enum.GetValues<ParamType>().Length];

    public ParamSteps GetSteps(ParamType type, IReadOnlySet<string> tags, Unit? enemy) => effects[(int)type];

    public void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon = null) =>
        value = effects[(int)type].ApplyTo(value);

    public bool PierceEnabled(BaseWeaponCharacteristics? weapon) => false;
    public void ProcessResist(string? tag, ref double value, ResistModifier modifier) { }

    void SumUp()
    {
        Array.Clear(effects);
        foreach (var node in Bought(State))
            if (node.template is AccountProgressionTreeTemplateParams talent)
                effects[(int)talent.parmaType] += ParamSteps.Of(talent.modificatorType, node.templateValue);
    }
}
