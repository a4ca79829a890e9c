namespace Battle;

public sealed class AutoKillStateData : FSMStateData;

/// <summary>The end: it dies, whatever armor and shield it has.</summary>
public sealed class AutoKillState(Enemy enemy, AutoKillStateData data) : BaseEnemyAIState<AutoKillStateData>(enemy, data)
{
    public override void OnEnter(FSMEntity previous)
    {
        if (Enemy.IsAlive) Enemy.Health!.InvokePreDeath();
        Enemy.AutoKill(silently: false);
    }

    public override bool CanExit(FSMEntity next) => false;
}
