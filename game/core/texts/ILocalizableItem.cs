namespace Core;

/// <summary>
/// Something with a name and a description among the texts. A definition needs only to name this interface, because it has an Id.
/// </summary>
public interface ILocalizableItem
{
    string Id { get; }
    string TitleLocalizationKey => Id + "_title";
    string DescLocalizationKey => Id + "_desc";
    bool IgnoreDesc => false;
}
