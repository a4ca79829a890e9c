namespace Moments;

/// <summary>How well the pilot plays.</summary>
/// <param name="Reaction">Seconds from one decision to the next.</param>
/// <param name="Attention">The share of decisions that are made at all. Otherwise the thumb rests, or stays where it was.</param>
/// <param name="Foresight">The share of decisions that heed shots and warning marks.</param>
/// <param name="Wariness">Metres that it tries to keep between itself and teeth.</param>
/// <param name="Crowd">So many enemies remind it of its special weapons.</param>
/// <param name="PlansCards">It builds on the cards that it holds.</param>
public sealed record Skill(string Name, float Reaction, float Attention, float Foresight, float Wariness, int Crowd, bool PlansCards)
{
    public static readonly Skill Clumsy = new(
        "clumsy", Reaction: 0.5f, Attention: 0.55f, Foresight: 0.25f, Wariness: 2.6f, Crowd: 10, PlansCards: false);
    public static readonly Skill Typical = new(
        "typical", Reaction: 0.35f, Attention: 0.8f, Foresight: 0.6f, Wariness: 3.2f, Crowd: 6, PlansCards: true);
    public static readonly Skill Good = new("good", Reaction: 0.2f, Attention: 1, Foresight: 1, Wariness: 3.8f, Crowd: 4, PlansCards: true);
    public static readonly Skill[] All = [Clumsy, Typical, Good];

    public override string ToString() => Name;
}
