namespace UI;

/// <summary>Tells the player of an address that was copied because nothing could open it.</summary>
sealed class CopiedAddressHint(Machine machine, Current<UiWindowsManager> windows) : IStart
{
    public void Start() => machine.AddressCopied = () => windows.OrNull?.ShowHint("link_copied");
}
