using Engine.Content;

namespace Engine.Ui;

/// <summary>Data that chooses the look of its window.</summary>
public interface IUIOverridePrefabName
{
    /// <summary>The name of a class that derives from the window's; null or empty for the window as it is.</summary>
    string? OverridePrefabName { get; }

    /// <summary>Null when that window has no such look: for the data's own check.</summary>
    static Type? Find<T>(string name) where T : Window =>
        Array.Find(TypeIndex.Of(typeof(T).Assembly).Named(name), type => !type.IsAbstract && type.IsAssignableTo(typeof(T)));
}
