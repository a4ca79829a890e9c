namespace Levels;

/// <summary>A main weapon that lies in a stage.</summary>
public sealed class LocationWeapon : LocationObject
{
    [Inject] readonly AudioPlayer sounds = null!;

    public required WeaponDataConfig data;
    /// <summary>It has the grade of the weapon that the hero brought along: a Common one would be no prize late in the game.</summary>
    public bool keepsGrade;
    [Names(Asset.Sound)] public string? collectSoundClip;

    protected override void ActivateAction(Player player)
    {
        if (collectSoundClip != null) sounds.Play(collectSoundClip, Position);
        var worn = keepsGrade ? Node.Scope.Get<EquipmentModule>()[EquipType.MainWeapon] : null;
        player.Hands.Claim(worn == null ? data.AsZeroLevelWeaponData
            : data.ToUnStackableInventoryData(worn.ItemData.Grade), WeaponType.Main);
    }
}
