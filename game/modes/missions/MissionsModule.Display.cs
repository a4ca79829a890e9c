namespace Meta.Missions;

/// <summary>A mission on display, with its grade there.</summary>
public sealed record DisplayedMission(Mission Mission, Grade Grade)
{
    public MissionSettings Settings => Mission.GetMissionSettings(Grade)!;
    public string IdForAnalytics => $"{Mission.EpisodeId}_{Grade}";
}

// The four missions on display, and how they are drawn.
partial class MissionsModule
{
    readonly Random random = streams["Missions"];

    public bool WasMissionsEmpty => State.missionsForDisplay.Count == 0;
    public bool CanUseRefresh => GetRefreshCountRemains() > 0;

    public int GetRefreshCountRemains() => Math.Max(0, GetRefreshMaxCountPerDay() - State.refreshCountUsed);

    /// <summary>The lowest grade first.</summary>
    public List<DisplayedMission> GetMissionsForDisplay() =>
    [
        .. State.missionsForDisplay.Select(pair => new DisplayedMission(Find(pair.Key)!, pair.Value.grade))
            .OrderBy(shown => shown.Grade.GetIndex()),
    ];

    /// <summary>Fills an empty display; false when it was not empty.</summary>
    public bool TryUpdateMissionsForDisplay()
    {
        if (!WasMissionsEmpty) return false;
        if (string.IsNullOrEmpty(State.updatedMethod)) State.updatedMethod = "daily";
        FillMissionsForDisplay();
        return true;
    }

    public string? PopUpdatedMethod()
    {
        string? method = State.updatedMethod;
        State.updatedMethod = "";
        State.SetChanged();
        return method;
    }

    /// <summary>Uses one of the day's refreshes: empties the display, so that new missions are drawn.</summary>
    public void RefreshMissions()
    {
        if (!CanUseRefresh) return;
        State.updatedMethod = "ad";
        State.refreshCountUsed++;
        EmptyDisplay();
    }

    Mission? Find(string episodeId) => config.Missions.FirstOrDefault(mission => mission.EpisodeId == episodeId);

    /// <summary>A save may name a mission or a grade that the game no longer has.</summary>
    void DropUnknownMissions()
    {
        if (State.missionsForDisplay.Any(pair => Find(pair.Key)?.GetMissionSettings(pair.Value.grade) == null))
            State.missionsForDisplay.Clear();
    }

    void EmptyDisplay()
    {
        foreach (var shown in GetMissionsForDisplay()) rolls.RemoveAllRewards(shown.Settings);
        State.missionsForDisplay.Clear();
        State.SetChanged();
    }

    void FillMissionsForDisplay()
    {
        var grades = GetRandomGrades();
        List<Mission> placed = [];
        foreach (var mission in config.Missions.OrderBy(_ => random.Next()))
        {
            if (placed.Exists(mission.Excludes)) continue;
            if (mission.MissionSettingsList.FirstOrDefault(settings => grades.Contains(settings.Grade)) is not { } fitting) continue;
            State.missionsForDisplay[mission.EpisodeId] = new() { grade = fitting.Grade };
            placed.Add(mission);
            grades.Remove(fitting.Grade);
        }
        if (grades.Count > 0) log.Error($"Missing {grades.Count} grades:");
        foreach (var grade in grades) log.Error($"Missing grade {grade}");
        State.SetChanged();
    }

    /// <summary>
    /// The grades for a new display; none once all stages are passed. A grade leaves after MaxDropDownCount draws, so the loop ends.
    /// </summary>
    List<Grade> GetRandomGrades()
    {
        List<Grade> grades = [];
        var candidates = config.MissionStages.Where(stage => stage.NumberOfStage == GetCurrentStage())
            .SelectMany(stage => stage.MissionRandomSettings).Where(entry => entry is { Weight: > 0, MaxDropDownCount: > 0 }).ToList();
        while (grades.Count < MissionsConfig.MAX_MISSION_FOR_DISPLAY_COUNT && candidates.RandomElementByWeight(random) is { } drawn)
        {
            grades.Add(drawn.Grade);
            if (grades.Count(grade => grade == drawn.Grade) == drawn.MaxDropDownCount) candidates.Remove(drawn);
        }
        return grades;
    }
}
