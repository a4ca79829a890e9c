/*
 * Turns an OfferShow definition into tweens on the elements of a window. The public Play stops
 * what still runs, then hands each element of each track to the private Play, which uses Run for
 * motions that end and Cycle for those that repeat. After delays sounds, loops and the return of
 * the close button. The window supplies the mapping from ShowPart to elements.
 */
namespace UI.BundleOffers;

/// <summary>Plays the tracks of a show on the parts of its window. Played again, it begins afresh.</summary>
public sealed class OfferShowPlayer : Component
{
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    /// <summary>
    /// Where each element stood when first played. A show may be stopped halfway, so its current
    /// position can't serve as the resting place next time.
    /// </summary>
    readonly Dictionary<Element, Vector2> restPositions = [];

    public void Play(string showId, Func<ShowPart, IEnumerable<Element>> elementsOf, Element? closeButton = null)
    {
        var show = definitions.Get<OfferShow>(showId);
        this.StopTweens();
        foreach (var track in show.tracks)
        {
            // With a delay of 0.4 and `apart` 0.1, the third element (i = 2) starts at 0.6 s.
            foreach (var (i, part) in elementsOf(track.part).Index()) Play(track, part, track.delay + i * track.apart);
            if (track.sound is { } sound) After(track.delay, () => sounds.Play(sound));
        }
        // Without a delay the button keeps the state it has.
        if (closeButton == null || show.closeBtnDelayDuration <= 0) return;
        closeButton.Active = false;
        After(show.closeBtnDelayDuration, () => closeButton.Active = true);
    }

    protected override void OnDisable() => this.StopTweens();

    void Play(ShowTrack track, Element part, float delay)
    {
        restPositions.TryAdd(part, part.Position);
        var rest = restPositions[part];
        switch (track.motion)
        {
            case ShowMotion.Slide:
                Run(track, delay, t => part.Position = rest + track.offset * (1 - t));
                break;
            case ShowMotion.Grow:
                Run(track, delay, t =>
                {
                    part.Scale = new(float.Lerp(track.scale, 1, t));
                    // An ease such as OutBack runs past 1 before it settles: the scale may
                    // overshoot, the alpha may not.
                    part.Alpha = Math.Clamp(t, 0, 1);
                });
                break;
            case ShowMotion.Sweep:
                // Set now, since the loop starts only after the delay. In the loop t = 0, 0.5 and
                // 1 give minus `offset`, the resting place and plus `offset`.
                part.Position = rest - track.offset;
                After(delay, () => Cycle(track, t => part.Position = rest + track.offset * (2 * t - 1)).Loop());
                break;
            case ShowMotion.Pulse:
                After(delay, () => Cycle(track, t => part.Scale = new(float.Lerp(1, track.scale, t))).Loop(Repeat.Yoyo));
                break;
        }
    }

    void Run(ShowTrack track, float delay, Action<float> apply)
    {
        // Puts the element in its starting state at once; otherwise it would stand finished during
        // the delay and then jump back.
        apply(0);
        this.Animate(track.duration, apply, track.ease).Delay(delay).InRealTime();
    }

    Tween Cycle(ShowTrack track, Action<float> apply) =>
        this.Sequence().Wait(track.pause).Append(this.Animate(track.duration, apply, track.ease)).InRealTime();

    void After(float seconds, Action call) => this.Sequence().Wait(seconds).Call(call).InRealTime();
}
