/*
 * Scripts for the start screen and for the settings, language and error windows. LoadingMoment and
 * LanguageMoment call their base's Play first, because they carry on from the screen that it
 * leaves open.
 */
namespace Moments;

/// <summary>The very first start.</summary>
public class TermsMoment : Moment
{
    public override Scene? FirstScene => null;
    public override void Play(Tester tester) => tester.Wait();
}

public sealed class LoadingMoment : TermsMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Game.Input.Enter = true;
        // Ends once the scene is no longer the StartScene, whichever comes next.
        tester.WaitUntil(() => tester.Game.Scenes.Scene is not StartScene);
    }
}

public class SettingsMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(() => tester.Get<UiWindowsManager>().Show<SettingsPanel>());
        tester.Wait();
    }
}

public sealed class LanguageMoment : SettingsMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        // Looks for the current language's key, not for a written name, so it works in any
        // language. A button without a text gives null and is passed over.
        tester.Tap(tester.Find<Button>(
            button => button.Find<Text>()?.Key == LanguagePanel.NameKey(tester.Get<ILocalizationManager>().CurrentLanguage)));
    }
}

public sealed class ErrorMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(() => tester.Get<UiWindowsManager>()
            .Show<UI.ErrorWindow>(w => w.SetParameters("", tester.Get<ILocalizationManager>().Localize("save_damaged"))));
        tester.Wait();
    }
}
