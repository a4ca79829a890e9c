/*
 * Builds the elements of the profile window once and puts the hero on its stage. The constructor
 * fills the fields that Refresh and OnDataReceived later write to. What depends on loaded data
 * lies in loadedContent, so that it can be hidden and faded in as one, with the spinner beside it
 * for the wait. ShowHero runs each time data arrives and replaces the hero of the visit before.
 */
namespace UI.Profile;

partial class ProfileWindow
{
    /// <summary>
    /// The order of Slots decides the places: the first three stand left of the hero, the next
    /// three right, and the rest go into pockets. The constructor cuts the array at 3 and 6, so
    /// fewer than six types would make it throw.
    /// </summary>
    readonly ProfileEquipmentSlot[] slots =
        [.. EquipTypeExtensions.Slots.Select(type => new ProfileEquipmentSlot(type, type.IsExtraType() ? 132 : 168))];
    readonly Button changeAvatar, changeName, like, report;
    readonly AvatarView avatar;
    readonly Picture avatarPencil, likeIcon, attackDrone, buffDrone;
    readonly Badge avatarPoi;
    readonly Text name, likes, mightText, heroName, nextLevel;
    readonly Element loadedContent, spinner, pockets, actions;
    readonly Box background;
    readonly Preview preview;
    Body? figure;

    public ProfileWindow()
    {
        Frame("profile_title", width: 1000).With(
            Row(gap: 28).Wide(Full).With(
                changeAvatar = new Button(default).Size(200).With(
                    avatar = new AvatarView(200),
                    avatarPencil = Icon("pencil", 64).At(BottomRight, -8, -4),
                    avatarPoi = new Badge()),
                Column(gap: 16, Left).Wide(Full).With(
                    Well().Size(Full, 112).Pad(new(28, 8, 8, 8)).Row(gap: 12).With(
                        name = Heading().Plain().Aligned(Align.Left).Wide(Full),
                        changeName = IconButton(Tone.Blue, "pencil")),
                    Row(gap: 12).Pad((12, 0)).With(likeIcon = Icon("thumb_up", 64), likes = Heading()))),
            Well().Wide(Full).Pad(0).With(
                spinner = new Spinner(140),
                loadedContent = Column().Wide(Full).With(
                    Stack().Size(Full, 700).With(
                        background = new Box(default).Fill(),
                        Icon("rays", 660).Faded(0.22f),
                        preview = new Preview(Looks.Dock, height: 3f).Size(520, 600).At(Top, 0, 30),
                        heroName = Label().At(Top, 0, 18),
                        Column(gap: 24).At(Left, 28).With(slots[..3]),
                        Column(gap: 24).At(Right, 28).With(slots[3..6]),
                        attackDrone = Icon("drone", 96).At(TopLeft, 216, 80),
                        buffDrone = Icon("drone", 96).At(TopRight, 216, 80),
                        new Box(Skin.Chip).Pad(new(16, 4, 28, 4)).Row(gap: 10)
                            .At(Bottom, 0, 20).With(Icon("might", 64), mightText = Heading())),
                    pockets = Row(gap: 16).Pad(20).With(slots[6..]))),
            nextLevel = Body().Wide(Full),
            actions = Row(gap: 24).With(
                report = Button(Tone.Red, "profile_report", "report_flag").Wide(340),
                like = Button(Tone.Green, "profile_like", "thumb_up").Wide(440)));
        // Without an embedded view the tooltip opens in a window of its own. ShouldShow allows it
        // only when CanEdit is false, which is just when a click on changeAvatar does nothing, so
        // one tap does not do both.
        changeAvatar.Add(new FrameRewardTextTooltipTouchHandler());
        preview.Stage.Position = new(0, 0.3f, 0);
    }

    /// <summary>Shows the hero in front of the colours of the hero's grade.</summary>
    void ShowHero(PlayerBaseData hero)
    {
        var colors = Skin.Cell((int)hero.Grade);
        background.Style = Skin.Well with { Top = colors.Frame.Lip, Bottom = colors.Field.Bottom };
        heroName.Say(hero.TitleLocalizationKey);
        // The stage outlives a visit, so without this the former hero would stay beside the new
        // one. On the first call there is none.
        figure?.Destroy();
        figure = preview.Stage.Add(new Body());
        figure.Add(new Model(hero.CharacterModel.HomeShape)).Play("wave");
        // Set for each hero, so that he starts at the same angle whatever the heading was before.
        preview.Heading = -10;
        // The empty slots take their colours from the hero's grade, which is why they are tinted
        // here and not in Setup.
        foreach (var slot in slots) slot.Tint(colors.Frame.Lip, colors.Frame.Top);
    }
}
