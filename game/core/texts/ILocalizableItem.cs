namespace Core;

/// <summary>Something with a name and a description among the texts. A definition has all that it takes.</summary>
public interface ILocalizableItem
{
    string Id { get; }
    string TitleLocalizationKey => Id + "_title";
    string DescLocalizationKey => Id + "_desc";
    bool IgnoreDesc => false;
}
