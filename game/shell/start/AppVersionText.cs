namespace Core;

/// <summary>"v.1.0.0", for whoever reports a fault.</summary>
sealed class AppVersionText : Element
{
    public AppVersionText() => this.With(Small().Colored(Skin.Pale).Do(text => text.Value = $"v.{AppRoot.GameVersion.ToString(3)}"));
}
