namespace UI.Shop;

/// <summary>A section of the Corner Shop. The shop itself knows no sections: each feature's installer adds its shelf to the hub.</summary>
public interface IShopShelf
{
    /// <summary>
    /// Lower numbers lie higher up. The crystals, at 100, stay last: players who are short of them are sent to the bottom.
    /// </summary>
    int Place { get; }
    string TitleKey { get; }

    /// <summary>Asked a few times a second, like WantsAttention.</summary>
    bool Available => true;

    /// <summary>Puts the mark on the shop's tab and doormat.</summary>
    bool WantsAttention => false;

    /// <summary>What lies on it, up to 1032 wide. Made when the shelf is first shown, anew for each opening of the shop.</summary>
    Element Make();
}

/// <summary>A reason for the mark on the shop's doormat that belongs to no shelf; its feature adds it to the hub.</summary>
public interface IShopMark
{
    bool ShouldShowPoi { get; }
}
