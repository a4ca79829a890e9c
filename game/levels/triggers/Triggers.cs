namespace Levels;

/// <summary>
/// An event by which definitions connect one feature with another. It is pushed and heard through the scene's TriggersResolver.
/// </summary>
public abstract class TriggerBase : Definition;

/// <summary>Carries the name of the scene object that fired it to the main waves.</summary>
public class StartWaveTrigger : TriggerBase, IDefinitionRoot;

/// <summary>The same for the extra waves.</summary>
public sealed class StartExtraWaveTrigger : StartWaveTrigger;

public sealed class CameraShakeTrigger : TriggerBase;

/// <summary>Makes the phone or pad in the player's hands vibrate once, if it can.</summary>
public sealed class VibrationTrigger : TriggerBase
{
    public required EmphasisVibrationSettings settings;
}

/// <summary>Fires when one of these stages starts; without any, at every stage.</summary>
public sealed class BeginningStageTrigger : TriggerBase
{
    public int[] Stages { get; init; } = [];
}

/// <summary>Fires when the hero reaches a level in the run that is a multiple of `n`.</summary>
public sealed class NLvlsUpTrigger : TriggerBase
{
    public int n;
}

/// <summary>Fires at each hit on somebody else while the hero's health is below this share.</summary>
public sealed class PlayerHPLessThanTrigger : TriggerBase
{
    public int percent;
}

/// <summary>Something in a scene that can start a wave which waits for its name.</summary>
public interface IStartWaveTriggerInvoker
{
    string TriggerHandlerName { get; }
}
