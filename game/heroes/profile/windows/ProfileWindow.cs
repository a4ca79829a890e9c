/*
 * Shows a profile from live data or from the server, depending on `shown`. SetParameters has to
 * come before OnShow, which clears the former visit, asks for the like count, and then either
 * fills the window at once or fetches the profile. OnDataReceived draws hero, might, gear and
 * drones once for a visit, while Refresh repeats the cheap parts from the fields. The answers come
 * late, so each is compared with `shown` by reference before it is used.
 */
namespace UI.Profile;

/// <summary>A profile: the player's own, which he can edit, or that of another player, whom he can like and report once.</summary>
public sealed partial class ProfileWindow : PanelWindow, ITooltipDataHolder
{
    /// <summary>`Id`: the public id of somebody. Without it, the window shows this player as he is now.</summary>
    public sealed record Params(string? Id, string? Nickname, string? Avatar, string? Frame, bool IsYou, bool CanEdit)
    {
        public Params(bool isYou, bool canEdit) : this(null, null, null, null, isYou, canEdit) { }

        /// <summary>
        /// IsLive decides where name, avatar and frame come from, IsOwn where the gear does. With
        /// an Id and IsYou set, the name is the one passed in, the gear is the player's present
        /// gear, and there are no buttons to like or report.
        /// </summary>
        public bool IsLive => string.IsNullOrEmpty(Id);
        public bool IsOwn => IsLive || IsYou;
    }

    const float FadeDuration = 0.1f;

    [Inject] readonly PlayerInfoModule info = null!;
    [Inject] readonly FrameModule frames = null!;
    [Inject] readonly GlobalFrameConfig frameConfig = null!;
    [Inject] readonly ForeignProfiles others = null!;
    [Inject] readonly ServerManager server = null!;
    [Inject] readonly PlayerSkinsModule skins = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly AccountProgressionModule account = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    Params shown = new(isYou: true, canEdit: true);
    bool hasData, isLiked, isDisliked;
    int? likeCount;

    ITooltipDataList ITooltipDataHolder.TooltipDataList => frameConfig.GetFrame(shown.IsLive ? info.GetFrame() : shown.Frame);
    bool ITooltipDataHolder.ShouldShow => !CanEdit;
    bool CanEdit => shown is { IsLive: true, CanEdit: true };

    public void SetParameters(Params parameters) => shown = parameters;

    protected override void Awake()
    {
        RefreshEvery = 0.25f;
        CloseOnTapBeside();
        changeAvatar.Clicked = () => { if (CanEdit) windows.Show<AvatarEditWindow>(); };
        changeName.Clicked = () => windows.Show<PlayerInfoEditWindow>();
        like.Clicked = Like;
        report.Clicked = Report;
    }

    protected override void OnShow()
    {
        // The reset has to come first: for an own profile OnDataReceived runs within this method
        // and sets hasData.
        hasData = false;
        isLiked = false;
        isDisliked = false;
        likeCount = null;
        loadedContent.Alpha = 0;
        FetchLikeCount(shown);
        // The default holds no states, and the modules read a missing state as the player's own.
        if (shown.IsOwn) OnDataReceived(default);
        else Fetch(shown);
    }

    protected override void Refresh()
    {
        avatar.Show(shown.IsLive ? info.GetAvatar() : shown.Avatar, shown.IsLive ? info.GetFrame() : shown.Frame);
        name.Value = shown.IsLive ? info.GetPlayerName() : shown.Nickname.OneLine(24);
        changeName.Active = avatarPencil.Active = CanEdit;
        avatarPoi.Mark = CanEdit && (info.ShouldShowPoi() || frames.ShouldShowPoi()) ? "!" : null;
        // Empty until the server has answered, so that an unknown count does not look like zero.
        likes.Value = likeCount?.Prettify() ?? "";
        spinner.Active = !hasData;
        actions.Active = !shown.IsOwn;
        nextLevel.Active = shown.IsOwn;
        // Worked out anew at each refresh, so Like and Report have to set their flags; disabling
        // the button alone would last only until the next one.
        like.Interactable = hasData && !isLiked;
        report.Interactable = hasData && !isDisliked;
        nextLevel.Say(account.ExpToNextLevelLeft > 0
            ? "account_next_level" : "account_last_level", account.ExpToNextLevelLeft, account.CurrentLevel + 1);
    }

    async void FetchLikeCount(Params asked)
    {
        int count = await server.GetLikesCount(asked.Id, EndToken);
        // A negative count is shown as 0.
        if (Alive && ReferenceEquals(asked, shown)) likeCount = Math.Max(0, count);
    }

    async void Fetch(Params asked)
    {
        // Taken before the await, so that the catch does not need Loop at a time when the window
        // may be gone.
        var log = Loop.Log;
        try
        {
            // The Id is not empty here, because OnShow calls this only if IsOwn, and with it
            // IsLive, is false.
            var profile = await others.Fetch(asked.Id!, EndToken);
            if (!Alive || !ReferenceEquals(asked, shown)) return;
            if (profile != null)
            {
                isLiked = profile.IsLiked;
                isDisliked = profile.IsDisliked;
                OnDataReceived(profile.States);
                return;
            }
        }
        catch (Exception e) { log.Error(this, e); }
        // Reached both when there is no profile and when the fetch threw; success has returned
        // above.
        if (!Alive) return;
        Close();
        windows.ShowHint("profile_unavailable");
    }

    void OnDataReceived(MightSources states)
    {
        ShowHero(skins.GetCurrentSkin(states.Heroes));
        mightText.Value = might.GetCurrentMight(states).defaultMight.Prettify();
        foreach (var slot in slots) slot.Setup(states.Equipment, states.Slots);
        // Has to follow the loop, since IsFilled is only right after Setup. The row goes away when
        // all its slots are empty.
        pockets.Active = pockets.FindAll<ProfileEquipmentSlot>().Any(slot => slot.IsFilled);
        // A lookup gives an empty group for a missing key, so a player without drones of one kind
        // gets null and a hidden marker. Of several drones of a kind, the first is shown.
        var drones = resources.GetAllUnStackableOf<BaseDronePersistentBuffItem>(states.Other<GameResourcesState>())
            .ToLookup(drone => drone.CountsKills);
        Mark(attackDrone, drones[true].FirstOrDefault());
        Mark(buffDrone, drones[false].FirstOrDefault());
        hasData = true;
        loadedContent.FadeTo(1, FadeDuration);
        RefreshSoon();

        static void Mark(Picture marker, GameResource? drone)
        {
            marker.Active = drone != null;
            marker.Art = drone?.Icon ?? marker.Art;
        }
    }

    void Like()
    {
        isLiked = true;
        like.Interactable = false;
        sounds.Play("Upgrade_Snd");
        // Counts up when the punch ends, and the next refresh shows it: 41 becomes 42, an unknown
        // count becomes 1, and int.MaxValue stays, as one more would overflow.
        likeIcon.Punch(0.5f).Then(() => likeCount = likeCount is int.MaxValue ? likeCount : (likeCount ?? 0) + 1);
        // Passes no EndToken, unlike the fetches, so closing the window does not cancel the like.
        // The Id is there because the button is only shown for profiles that are not the player's
        // own.
        _ = server.SetLike(shown.Id!, default);
    }

    void Report()
    {
        // Refresh keeps the button disabled through this flag, which a fetched profile also sets
        // if the report was made on an earlier visit.
        isDisliked = true;
        report.Interactable = false;
        report.Punch();
        windows.ShowHint("profile_reported");
        _ = server.SetDislike(shown.Id!, default);
    }
}
