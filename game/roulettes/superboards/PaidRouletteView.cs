namespace UI.Roulettes;

/// <summary>A card that leads to a board. A kind lays it out, and gives its button a place.</summary>
public abstract class PaidRouletteView(string rouletteId, Button openBtn) : Box(Skin.Card)
{
    [Inject] readonly DefinitionsProvider definitions = null!;

    public Button OpenBtn => openBtn;
    public PaidRoulette Roulette => definitions.Get<PaidRoulette>(rouletteId);

    public void Setup(Action<PaidRoulette> open) => openBtn.Clicked = () => open(Roulette);
}
