namespace Episodes;

/// <summary>Says what there is to do when the last episode is won. The modes implement it.</summary>
public interface IFurtherWork
{
    /// <summary>The key of a text that sends the player there; null while there is nothing for him.</summary>
    string? SuggestionKey { get; }
}
