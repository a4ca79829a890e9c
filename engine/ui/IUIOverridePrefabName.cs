namespace Engine.Ui;

/// <summary>Data that chooses the look of its window.</summary>
public interface IUIOverridePrefabName
{
    /// <summary>The name of a class that derives from the window's; null or empty for the window as it is.</summary>
    string? OverridePrefabName { get; }

    /// <summary>Null when that window has no such look: for the data's own check.</summary>
    static Type? Find<T>(string name) where T : Window =>
        Array.Find(typeof(T).Assembly.GetTypes(), type => type.Name == name && !type.IsAbstract && type.IsAssignableTo(typeof(T)));
}
