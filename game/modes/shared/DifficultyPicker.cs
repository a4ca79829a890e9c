/*
 * Shows a difficulty and enables its arrows. It stores no number: the owner handles both buttons
 * and calls Show after each change.
 */
namespace UI.Modes;

/// <summary>"Difficulty 2" between the arrows that lower and raise it.</summary>
public sealed class DifficultyPicker : Box
{
    readonly Text text;

    public DifficultyPicker() : base(Skin.Well) => this.Size(Full, 132).With(
        Less = IconButton(Tone.Blue, "page_back", 104).At(Left, 16),
        text = Heading().Wide(600),
        More = IconButton(Tone.Blue, "page_next", 104).At(Right, 16));

    public Button Less { get; }
    public Button More { get; }

    /// <summary>
    /// Difficulties start at 1. `count` is only displayed; the upper end is the caller's decision
    /// through `canRaise`.
    /// </summary>
    public void Show(int difficulty, int count, bool canRaise)
    {
        text.Say("mode_difficulty", difficulty, count);
        Less.Interactable = difficulty > 1;
        More.Interactable = canRaise;
    }
}
