namespace Cheats;

/// <summary>While its switch is on, foes cannot hurt the hero. The console's own actions still can.</summary>
sealed class Immortality(CheatsVariables vars, Player player) : ITick
{
    const float Seconds = 0.5f;

    public void Tick(float dt)
    {
        if (vars.ImmortalityEnabled.Value && player.InvulnerabilityTime < Seconds) player.SetInvulnerability(Seconds);
    }
}

/// <summary>The place for animations that a tester tries on the hero. Its entries carry nothing yet.</summary>
public sealed class CheatsAnimations : Definition, IDefinitionSingle
{
    public sealed record CheatAnimationsData;

    public IReadOnlyList<CheatAnimationsData> AnimationsOverrides { get; init; } = [];
}

/// <summary>The hero and the animations for him. Nothing uses it yet.</summary>
sealed record CheatAnimations(Player Player, CheatsAnimations Animations);
