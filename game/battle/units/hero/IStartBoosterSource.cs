namespace Battle;

/// <summary>When a source's boosters are given: extra items before the talents, the mode's after all others.</summary>
public enum StartBoosterStep { ExtraItems, Drones, Frames, Mode }

/// <summary>A service that adds to the boosters with which the hero starts a run. Windows show those of all steps but the mode's.</summary>
public interface IStartBoosterSource
{
    StartBoosterStep Step { get; }

    IEnumerable<(BoosterEffectData Booster, int Stacks)> GetStartBoosters();
}
