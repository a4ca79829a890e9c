/*
 * Gives the hero the zero-level form of its weapon as her main one when LocationObject finds her
 * near; the base class then hides it and may bring it back.
 */
using Battle;
using Data.Inventory;

namespace Levels;

/// <summary>A main weapon that lies in a stage.</summary>
public sealed class LocationWeapon : LocationObject
{
    [Inject] readonly AudioPlayer sounds = null!;

    public required WeaponDataConfig data;
    [Names(Asset.Sound)] public string? collectSoundClip;

    protected override void ActivateAction(Player player)
    {
        if (collectSoundClip != null) sounds.Play(collectSoundClip, Position);
        player.SetupCurrentWeapon(data.AsZeroLevelWeaponData, WeaponType.Main);
    }
}
