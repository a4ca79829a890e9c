namespace UI.Battles;

/// <summary>An icon for each booster that works on the hero, with the time that is left of it.</summary>
public sealed class BuffsUiContainer : Element
{
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly PlayerBoosterEffectsHolder holder = null!;

    readonly List<BuffUiElement> elements = [];

    public BuffsUiContainer() => this.Column(gap: 12);

    protected override void Awake()
    {
        foreach (var effect in holder.Effects) Show(effect);       // brought along from the stage before
        Listen<EffectTakenEvent>(e => Show(e.BoosterEffect));
    }

    void Show(BoosterEffect effect)
    {
        if (effect.Data is not { dontDisplayWhenEffectTaken: false, icon: { } icon }
            || effect is IWithOwnLock own && !locks.IsUnlocked(own.Lock)) return;
        ElementFor(effect).Setup(effect, icon);
    }

    /// <summary>An effect can be announced again, and then keeps its icon.</summary>
    BuffUiElement ElementFor(BoosterEffect effect)
    {
        foreach (var element in elements) if (element.Shows(effect)) return element;
        foreach (var element in elements) if (!element.Active) return element;
        elements.Add(Add(new BuffUiElement()));
        return elements[^1];
    }
}

/// <summary>One booster. It hides when its time is over, and is then used for the next.</summary>
sealed class BuffUiElement : Element
{
    readonly Picture progress, icon;
    readonly Text text;
    BoosterEffect? effect;

    public BuffUiElement() => this.Size(96).With(
        new Box(Skin.Chip with { Radius = 48 }).Fill(),
        progress = Icon("charge_disc", 86).Tinted(0x58C92E).Do(p => p.FillFrom = Side.Around),
        icon = Icon("star", 72),
        text = Small().At(BottomRight, -4, -6));

    public bool Shows(BoosterEffect other) => effect == other;

    public void Setup(BoosterEffect shown, string picture)
    {
        effect = shown;
        icon.Art = picture;
        Active = true;
    }

    protected override void Update(float dt)
    {
        if (effect == null) return;
        int left = effect.TimeLeft;
        progress.Fill = effect.NormalizedTime;
        text.Value = left == BoosterEffect.NoCountdown ? "" : IntToStringCache.GetString(left);
        if (left != BoosterEffect.NoCountdown && left < 1 || !effect.IsHeld)
        {
            effect = null;
            Active = false;
        }
    }
}
