namespace UI.Inventory;

/// <summary>
/// Shows a merge that is already done: the partners dive into the item, glue runs over it, and the next grade bursts out.
/// </summary>
public sealed partial class SuccessMergeWindow : Window
{
    [Inject] readonly AudioPlayer sounds = null!;

    // In seconds: when Merge_Snd starts, and when its snap and its bell are heard after that.
    const float Dive = 0.3f, Snap = 0.285f, Bell = 0.4f;
    const float RaysRotation = 80, RaysRotationTimeScale = 0.15f, RaysRotationTimeScaleDuration = 0.5f;

    InventoryItemConfigBase item = null!;
    Grade before;
    IReadOnlyList<ResourceData> usedPartners = [];
    Sequence? animation;

    public void SetParameters(InventoryItemConfigBase merged, Grade from, IReadOnlyList<ResourceData> partners)
    {
        item = merged;
        before = from;
        usedPartners = partners;
    }

    protected override void Awake() => blocker.Clicked = () =>
    {
        if (animation is { Running: true }) animation.Complete();
        else Close();
    };

    protected override void HandleEnterKey() => blocker.Click();

    protected override void OnShow()
    {
        Alpha = 0;
        reveal.Active = false;
        light.Active = false;
        glue.Active = false;
        this.FadeTo(1, 0.12f);
        main.Show(GameResourceInventoryElement.Sample(item, before));
        animation?.Stop();
        animation = this.Sequence().CallAt(Dive, () => sounds.Play("Merge_Snd"));
        foreach (var (i, cell) in partners.Index())
        {
            cell.Active = i < usedPartners.Count;
            if (!cell.Active) continue;
            cell.Show(usedPartners[i]);
            cell.Position = new(i == 0 ? 330 : -330, 0);
            animation.Insert(Dive - 0.1f, cell.MoveTo(Vector2.Zero, Snap + 0.1f, Ease.InBack))
                .CallAt(Dive + Snap, () => cell.Active = false);
        }
        animation.CallAt(Dive, () => glue.Active = true).Insert(Dive, glue.Animate(Snap, t => glue.Fill = t))
            .Insert(Dive + Snap, main.ScaleTo(0.8f, Bell - Snap))
            .CallAt(Dive + Bell, Reveal)
            .Wait(0.5f);
    }

    void Reveal()
    {
        var after = before.Increase(item.EquipType);
        var (frame, field) = Skin.Cell((int)after.MainGrade());
        reveal.Active = true;
        light.Active = true;
        glue.Active = false;
        rays.Tint = field.Bottom;
        glow.Tint = field.Top;
        main.Show(GameResourceInventoryElement.Sample(item, after));
        nameText.Say(item.TitleLocalizationKey);
        gradeText.Colored(frame.Top).Say(after.GetLocalizationKey());
        gains.Show(item, before);

        main.Scale = new(1.5f);
        main.ScaleTo(1, 0.45f, Ease.OutBack);
        flash.Alpha = 1;
        flash.FadeTo(0, 0.45f);
        sparkles.Burst(1);
        light.Pop(0.4f);
        ribbon.Pop();
        this.PopInTurn([nameText, gradeText, well, .. gains.Parts, hint], apart: 0.08f);
        var spin = rays.Spin(RaysRotation);
        rays.Animate(RaysRotationTimeScaleDuration, t => spin.Speed = float.Lerp(1, RaysRotationTimeScale, t));
    }

    protected override Tween? Vanish() => this.FadeTo(0, 0.15f);
}
