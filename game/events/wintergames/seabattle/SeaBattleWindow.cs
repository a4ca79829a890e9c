/*
 * Turns taps and drops into calls to the module and plays back the results. Awake wires the
 * buttons once, Setup builds the views for the current board, and Refresh brings claims and the
 * remaining count up to date. A shot is paid for and stored inside game.Shoot; the ripple
 * afterwards only uncovers the returned cells one by one and ends in a refresh.
 */
using static Meta.NewYearEvents.SeaBattleBoard;

namespace UI.Festivals;

/// <summary>The Bathtub Battle. The module has settled a shot before the foam bursts.</summary>
public sealed partial class SeaBattleWindow : WinterGameWindow
{
    /// <summary>The time that a splash takes from one cell to the next.</summary>
    const float RippleSeconds = 0.06f;

    [Inject] readonly SeaBattleModule game = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    SeaBattleBoosterButton[] boosterButtons = [];
    FigureView[] figures = [];
    ResourceView[] ducks = [];

    protected override void Awake()
    {
        base.Awake();
        Add(draggedIcon);
        boosterRow.With(
            boosterButtons = [.. game.SeaBattleConfig.Boosters.Select(booster => new SeaBattleBoosterButton(booster, draggedIcon))]);
        foreach (var (index, button) in boosterButtons.Index())
        {
            button.Clicked = () => Choose(index);
            button.Dropped = Drop;
        }
        foreach (var view in seaBattleElements) view.Clicked = () => OnClick(view.Cell);
        // Shoot needs one button to be on. Choose(0) is not used, as it would open the offer
        // window at once for a player without that toy.
        boosterButtons[0].IsOn = true;
        recreateButton.Clicked = Regen;
        Setup();
    }

    protected override void Refresh()
    {
        // View and saved entry share an index, as both lists follow the board's order. Regen
        // therefore rebuilds the views right after it clears the field.
        for (int i = 0; i < figures.Length; i++) figures[i].Setup(game.GetFigureData(i)!.wasClaimed, game.CanClaimFigure(i));
        for (int i = 0; i < ducks.Length; i++) ducks[i].Setup(game.GetResourceData(i)!.wasClaimed);
        int left = game.GetRemainCount();
        remainCount.Value = left.ToString();
        // The fade must be tested before the next line switches it on, or it would never be seen
        // as inactive here and would appear without fading in.
        if (left == 0 && !fade.Active) fade.Faded(0).FadeTo(1, 0.3f);
        fade.Active = left == 0;
    }

    void Setup()
    {
        var board = game.GetField();
        foreach (var old in figures.Concat<Element>(ducks)) old.Destroy();
        figures = [.. board.Figures.Select((cells, index) => new FigureView(cells, game.GetFigureData(index)!.figureColor))];
        ducks = [.. board.Resources.Select(cell => new ResourceView(cell))];
        figureViewParent.With(figures).With(ducks);
        foreach (var view in seaBattleElements) view.Setup(game.WasCellOpened(view.Cell));
        RefreshSoon();
    }

    void Regen()
    {
        // Splashes of the last shot may still be due on the spray. They are stopped first, or they
        // would burst foam on the new board.
        spray.StopTweens();
        game.ClearField();
        sounds.Play("BathFill_Snd");
        Setup();
    }

    void Choose(int index)
    {
        for (int i = 0; i < boosterButtons.Length; i++) boosterButtons[i].IsOn = i == index;
        // Offers are matched to boosters by index, so both lists in the config must keep the same
        // order.
        if (boosterButtons[index].HasAny) return;
        windows.Show<SeaBattleBoosterOfferWindow>(w => w.SetParameters(game.SeaBattleConfig.BoosterOffers[index]));
    }

    /// <summary>A tap shoots at a closed cell, and at one with a duck. On any other open cell it claims the boat that lies there.</summary>
    void OnClick(FieldCell cell)
    {
        var board = game.GetField();
        // Open water gives -1 from FigureAt, for which ClaimFigure returns false, so such a tap
        // does nothing.
        if (!game.WasCellOpened(cell) || board.GetFieldType(cell) == FieldType.Resource) Shoot(cell);
        else if (game.ClaimFigure(board.FigureAt(cell))) RefreshSoon();
    }

    void Drop(Vector2 at)
    {
        // The cell is found by position and not by touch, so the panel over an empty board would
        // not stop a drop without this test.
        if (!fade.Active && Array.Find(seaBattleElements, view => view.Covers(at)) is { } hit) Shoot(hit.Cell);
    }

    void Shoot(FieldCell tapped)
    {
        var button = boosterButtons.First(one => one.IsOn);
        if (!button.HasAny)
        {
            button.Shake(5);
            sounds.Play("NoMoney_Snd");
            return;
        }
        var opened = game.Shoot(button.Booster, tapped);
        if (opened.Count == 0) return;
        sounds.Play(opened.Count > 1 ? "BathWave_Snd" : "BathSplash_Snd");
        // The delay grows with the steps from the tapped cell: from 3, 3 to 5, 4 it is 3 steps, or
        // 0.18 seconds.
        var ripple = spray.Sequence();
        foreach (var cell in opened)
            ripple.CallAt((Math.Abs(cell.X - tapped.X) + Math.Abs(cell.Y - tapped.Y)) * RippleSeconds, () => Uncover(cell));
        // The extra 0.25 seconds outlast the 0.22 in which the foam fades, so boats change their
        // look only once they can be seen.
        ripple.Wait(0.25f).Then(RefreshSoon);
    }

    /// <summary>
    /// The whole shot is already stored, so CanClaimFigure holds at each cell of a boat that this
    /// shot finished, and the toot sounds from the first of them on.
    /// </summary>
    void Uncover(FieldCell cell)
    {
        var board = game.GetField();
        var view = seaBattleElements[cell.Index(FIELD_SIDE)];
        var pay = game.SeaBattleConfig.RewardForOpen;
        view.Splash(spray);
        spray.Add(new SnowCounterView(pay.Icon, pay.Count)).CanvasPosition = view.CanvasPosition;
        if (board.GetFieldType(cell) == FieldType.Resource)
        {
            sounds.Play("BathQuack_Snd");
            AnimatedIcon.Send(ResourceView.Art, view, reward.ResourceIcon, delay: 0.2f);
        }
        else if (board.FigureAt(cell) is >= 0 and var boat) sounds.Play(game.CanClaimFigure(boat) ? "BathToot_Snd" : "BathKnock_Snd");
    }
}
