namespace Moments;

partial class Proof
{
    /// <summary>
    /// Finds windows whose main button gives the thing chosen first, though another was chosen after it. Plays the moment up to `picture`
    /// twice, and compares what the player gets after two choices and after one.
    /// </summary>
    public IEnumerable<string> FaultsOfChoice(Picture picture, string things)
    {
        string second = GainedByChoosing(picture, things, count: 2, out string?[] ids);
        if (second == "") yield break;
        if (second == GainedByChoosing(picture, things, count: 1, out _))
            yield return $"{picture.Top!.Name}: the second {things} gives what the first one does, {second}";
        if (ids[1] is { } wanted && !second.Contains(wanted) && ids.FirstOrDefault(id => id != null && second.Contains(id)) is { } other)
            yield return $"{picture.Top!.Name}: whoever chooses {wanted} gets {other}";
    }

    string GainedByChoosing(Picture picture, string things, int count, out string?[] ids)
    {
        string gained = "";
        string?[] offered = [];
        PlayTo(picture, (tester, window) =>
        {
            var windows = tester.Get<UiWindowsManager>();
            if (tester.Game.Scenes.Scene is HubScene) tester.Do(() =>
            {
                using var step = tester.Get<SavesManager>().InOneStep();
                tester.Game.Scenes.Scope.GrowRich(1000);
            });
            for (int i = 0; i < count; i++)
            {
                tester.Wait();
                for (int press = 0; press < 3 && windows.Top != window; press++) tester.Back();      // closes what the first has opened
                if (!window.Alive || Choices.In(window, things) is not { } choices || choices.Length <= i) return;
                offered = [.. choices.Select(thing => thing.Id)];
                if (i < count - 1) tester.Do(choices[i].Choose);
                else gained = Belongings.Gained(tester, () =>
                {
                    tester.Do(choices[i].Choose);
                    tester.Wait();
                });
            }
            if (gained == "") gained = Belongings.Gained(tester, () =>          // else the choice itself has given it
            {
                tester.Game.Input.Enter = true;
                tester.Wait(1);
            });
        });
        ids = offered;
        return gained;
    }
}
