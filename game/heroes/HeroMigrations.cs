namespace Heroes;

/// <summary>In version 0 a hero's level began anew with each star.</summary>
sealed class SplitLevelAndEvolveMigration(DefinitionsProvider definitions, StatesSerializer serializer, Log log)
    : FirstMigration<SkinsProgressionState>
{
    public override string Execute(string text)
    {
        var state = serializer.Deserialize<SkinsProgressionState>(text);
        foreach (var (id, entry) in state.Data)
        {
            if (definitions.TryGet<PlayerBaseData>(
                id)?.ProgressionConfig.EvolveParams.ElementAtOrDefault(entry.Evolve - 1) is not { } previousStep) continue;
            entry.Level += previousStep.LevelsPerEvolve;
            log.Info($"SplitLevelAndEvolveMigration - {id} level is {entry.Level}");
        }
        return serializer.Serialize(state);
    }
}

/// <summary>What the talents of the second column cost in version 0, in the order of buying.</summary>
public sealed class AccountSecondLineMigrationConfig : Definition, IDefinitionSingle
{
    public IReadOnlyList<PriceData?> OldPrices { get; init; } = [];
}

/// <summary>The second column of version 0 held other talents: they are paid back, as far as their prices are known.</summary>
sealed class AccountSecondLineMigration(AccountSecondLineMigrationConfig config, StatesSerializer serializer,
    Lazy<GameResourcesModule> resources) : FirstMigration<AccountProgressionTreeModuleState>
{
    public override string Execute(string text)
    {
        var state = serializer.Deserialize<AccountProgressionTreeModuleState>(text);
        foreach (var paid in config.OldPrices.Take(state.secondLvl).SelectMany(price => price?.Price ?? []))
            resources.Value.Add(paid.Res, (int)paid.Count);
        state.secondLvl = 0;
        return serializer.Serialize(state);
    }
}
