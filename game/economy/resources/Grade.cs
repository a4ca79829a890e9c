namespace Data.GameResources;

/// <summary>How good an item is. The numbers lie in saves and are not in order: compare through GradeUtils only.</summary>
public enum Grade
{
    Common = 0, Uncommon = 1, Rare = 2,
    Epic = 3, Epic_Grade_1 = 6, Epic_Grade_2 = 7,
    Legendary = 4, Legendary_Grade_1 = 8, Legendary_Grade_2 = 9, Legendary_Grade_3 = 10,
    Mythic = 5, Mythic_Grade_1 = 11, Mythic_Grade_2 = 12, Mythic_Grade_3 = 13, Mythic_Grade_4 = 14,
}
