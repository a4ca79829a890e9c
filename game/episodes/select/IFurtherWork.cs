namespace Episodes;

/// <summary>What there is to do when the last episode is won. The modes know.</summary>
public interface IFurtherWork
{
    /// <summary>A sentence that sends the player there; null while there is nothing for him.</summary>
    string? Invitation { get; }
}
