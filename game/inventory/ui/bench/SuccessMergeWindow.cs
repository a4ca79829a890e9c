/*
 * Plays back a merge from the values given to SetParameters, which must be called before OnShow.
 * OnShow resets the elements and builds one Sequence that leads to Reveal, where the new grade and
 * the gains appear. The grade after the merge is calculated from the one before it, so the window
 * does not depend on the state of the owned item. While the sequence runs, a tap finishes it;
 * later a tap closes the window.
 */
namespace UI.Inventory;

/// <summary>
/// Shows a merge that is already done: the partners dive into the item, glue runs over it, and the next grade bursts out.
/// </summary>
public sealed partial class SuccessMergeWindow : Window
{
    [Inject] readonly AudioPlayer sounds = null!;

    // In seconds: when Merge_Snd starts, and when its snap and its bell are heard after that.
    const float SoundStart = 0.3f, SnapDelay = 0.285f, BellDelay = 0.4f;
    /// <summary>
    /// The rays start at speed 80 and slow within half a second to 0.15 of it, which is 12.
    /// </summary>
    const float RaysRotation = 80, RaysRotationTimeScale = 0.15f, RaysRotationTimeScaleDuration = 0.5f;

    InventoryItemConfigBase item = null!;
    Grade gradeBefore;
    IReadOnlyList<ResourceData> usedPartners = [];
    Sequence? animation;

    public void SetParameters(InventoryItemConfigBase merged, Grade from, IReadOnlyList<ResourceData> partners)
    {
        item = merged;
        gradeBefore = from;
        usedPartners = partners;
    }

    /// <summary>
    /// The wait of 0.5 s after Reveal is part of the sequence, so a tap in that time finishes the
    /// sequence instead of closing the window.
    /// </summary>
    protected override void Awake() => blocker.Clicked = () =>
    {
        if (animation is { Running: true }) animation.Complete();
        else Close();
    };

    /// <summary>
    /// Goes through the button, so that Enter follows the same two steps as a tap.
    /// </summary>
    protected override void HandleEnterKey() => blocker.Click();

    /// <summary>
    /// Puts back what an earlier showing may have left behind, and stops its sequence before a new
    /// one is built.
    /// </summary>
    protected override void OnShow()
    {
        Alpha = 0;
        reveal.Active = false;
        light.Active = false;
        glue.Active = false;
        this.FadeTo(1, 0.12f);
        main.Show(GameResourceInventoryElement.Sample(item, gradeBefore));
        animation?.Stop();
        animation = this.Sequence().CallAt(SoundStart, () => sounds.Play("Merge_Snd"));
        foreach (var (i, cell) in partners.Index())
        {
            cell.Active = i < usedPartners.Count;
            if (!cell.Active) continue;
            cell.Show(usedPartners[i]);
            cell.Position = new(i == 0 ? 330 : -330, 0);
            // Starts 0.1 s before the sound, because InBack first pulls away from the target. The
            // move runs from 0.2 s to 0.585 s and so ends on the snap, when the cell is hidden.
            animation.Insert(SoundStart - 0.1f, cell.MoveTo(Vector2.Zero, SnapDelay + 0.1f, Ease.InBack))
                .CallAt(SoundStart + SnapDelay, () => cell.Active = false);
        }
        // The glue fills from 0.3 s to 0.585 s, then the item shrinks to 0.8 until the bell at 0.7
        // s, when Reveal takes over.
        animation.CallAt(SoundStart, () => glue.Active = true).Insert(SoundStart, glue.Animate(SnapDelay, t => glue.Fill = t))
            .Insert(SoundStart + SnapDelay, main.ScaleTo(0.8f, BellDelay - SnapDelay))
            .CallAt(SoundStart + BellDelay, Reveal)
            .Wait(0.5f);
    }

    void Reveal()
    {
        // Must use the same step as the preview on the bench, so that the player sees the grade
        // that was announced.
        var gradeAfter = gradeBefore.Increase(item.EquipType);
        var (frame, field) = Skin.Cell((int)gradeAfter.MainGrade());
        reveal.Active = true;
        light.Active = true;
        glue.Active = false;
        rays.Tint = field.Bottom;
        glow.Tint = field.Top;
        main.Show(GameResourceInventoryElement.Sample(item, gradeAfter));
        nameText.Say(item.TitleLocalizationKey);
        gradeText.Colored(frame.Top).Say(gradeAfter.GetLocalizationKey());
        gains.Show(item, gradeBefore);

        // Replaces the shrunken scale of 0.8, so the item bursts out large and settles at 1.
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
