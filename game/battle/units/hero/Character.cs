namespace Battle;

/// <summary>What is seen and heard of a hero in battle.</summary>
public sealed class Character : Body
{
    /// <summary>Heroes are drawn larger than life, to be found at a glance.</summary>
    public const float ModelScale = 1.22f;

    [Inject] readonly View view = null!;

    public Character(CharacterLook look)
    {
        Scale = new(ModelScale);
        Model = Add(new Model(look.Shape) { ShowsThrough = true });
        Animator = Add(new CharacterAnimator(Model));
        CharacterSoundPlayer = Add(new CharacterSoundPlayer(look.Sounds));
        CharacterEffectPlayer = Add(new UnitEffectPlayer(look.Effects, Model));
        WeaponPoint = Add(new Body { Name = "weapon point" });
        WeaponPoint.Add(new PartFollower(Model, "grip"));
        Model.ClipEvent += OnClipEvent;
    }

    public Model Model { get; }
    public CharacterAnimator Animator { get; }
    public CharacterSoundPlayer CharacterSoundPlayer { get; }
    public UnitEffectPlayer CharacterEffectPlayer { get; }
    /// <summary>What is put below it lies in the hero's hands.</summary>
    public Body WeaponPoint { get; }

    void OnClipEvent(string what)
    {
        if (what == "step") view.Effects.Play("step", WorldPosition);
        CharacterSoundPlayer.OnClipEvent(what);
    }
}
