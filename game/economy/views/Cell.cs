namespace UI;

/// <summary>A thing with its grade, picture and amount. It can be tapped.</summary>
public class Cell : Button
{
    const float CornerCardScale = 1.8f;

    readonly Box field;
    readonly Picture glow, icon, equipTypeIcon, sIcon;
    readonly Picture[] stars;
    readonly Text amount;

    public Cell(float size) : base(Skin.Cell(0).Frame)
    {
        stars = [.. Enumerable.Range(0, Grade.Mythic_Grade_4.SubGradeStarsCount()).Select(_ => Icon("star", size * 0.2f).Hidden())];
        var letters = Skin.Number with
        {
            Align = Align.Right,
            Size = Math.Max(Skin.Small.Size, size * 0.17f),
            LineWidth = Math.Max(4, size * 0.02f),
        };
        this.Size(size).With(
            field = new Box(Skin.Cell(0).Field).Fill(new(size * 0.06f, size * 0.06f, size * 0.06f, size * 0.095f)),
            glow = Icon("glow", size * 0.84f).Faded(0.75f).At(Center, 0, size * 0.04f),
            icon = Icon("coin", size * 0.64f).At(Center, 0, size * 0.05f),
            amount = new Text(letters).Wide(size * 0.8f).At(BottomRight, size * 0.09f, size * 0.1f),
            equipTypeIcon = Icon("slot_main", size * 0.22f).At(TopLeft, size * 0.07f, size * 0.07f).Hidden(),
            sIcon = Icon("item_special", size * 0.26f).At(Left, size * 0.03f).Hidden(),
            Row(gap: -size * 0.03f).At(Top, 0, -size * 0.06f).With(stars));
    }

    /// <summary>How much of the cell its picture takes.</summary>
    public float PictureShare { set => icon.Width = Width * value; }

    /// <summary>`face`: one of the skin's six cell styles.</summary>
    public void Show(string picture, int face, string text)
    {
        (Style, field.Style) = Skin.Cell(face);
        glow.Art = "glow";
        glow.Tint = Skin.GradeColor(face);
        icon.Art = picture;
        amount.Value = text;
        foreach (var star in stars) star.Active = false;
    }

    public void Show(string picture, Grade grade, string text)
    {
        Show(picture, (int)grade.MainGrade(), text);
        for (int i = 0; i < grade.SubGradeStarsCount(); i++) stars[i].Active = true;
    }

    /// <summary>Replaces the picture and the colour of the grade's glow, unless they are null.</summary>
    public void ShowBackground(string? picture, uint? color)
    {
        glow.Art = picture ?? glow.Art;
        glow.Tint = color ?? glow.Tint;
    }

    /// <summary>
    /// Shows a hero's face in place of the picture, and the hero's invitation in the corner. To be called after `ShowMarks`.
    /// </summary>
    protected void ShowAsCardOf(string face, string card)
    {
        icon.Art = face;
        equipTypeIcon.Active = true;
        equipTypeIcon.Art = card;
        equipTypeIcon.Scale = new(CornerCardScale);
    }

    /// <summary>The signs of an item's slot and of its being special; none without an item.</summary>
    protected void ShowMarks(IWithEquipTypeDef? item, GlobalEquipTypeSettings slots, bool withoutSpecial = false)
    {
        string? sign = item is null or { EquipType: EquipType.None } ? null : slots.GetSettingsForEquipType(item.EquipType).equipTypeIcon;
        equipTypeIcon.Active = sign != null;
        equipTypeIcon.Art = sign ?? "";
        equipTypeIcon.Scale = Vector2.One;
        sIcon.Active = item?.IsSItem == true && !withoutSpecial;
        sIcon.Art = slots.sIcon;
    }
}
