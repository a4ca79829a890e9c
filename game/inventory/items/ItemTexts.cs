namespace Data.Inventory;

/// <summary>Forms of text that all item windows share.</summary>
public static class ItemTexts
{
    /// <summary>A value, and in green what it will become, unless that reads the same. The typeface has no arrows.</summary>
    public static string FormatChange(object now, object next) =>
        $"{now}" == $"{next}" ? $"{now}" : $"{now} » <color=#5BD252FF>{next}</color>";
}
