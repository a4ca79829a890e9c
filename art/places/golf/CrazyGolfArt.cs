namespace Art.Shapes;

/// <summary>The second place of episode 4.</summary>
sealed class CrazyGolfArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["golf_course"] = new(CrazyGolf.Course),
        ["golf_hut"] = new(CrazyGolf.Hut),
        ["golf_fence"] = new(CrazyGolf.Fence),
        ["golf_kerb"] = new(GolfProps.Kerb),
        ["golf_windmill"] = new(GolfProps.Windmill, GolfProps.WindmillClips),
        ["golf_whale"] = new(GolfProps.Whale, GolfProps.WhaleClips),
        ["golf_pond"] = new(GolfProps.Pond),
        ["golf_nest"] = new(GolfProps.Nest),
        ["golf_ball"] = new(GolfProps.Ball, GolfProps.BallClips),
        ["golf_hole"] = new(GolfProps.Hole, GolfProps.HoleClips),
        ["golf_score"] = new(GolfProps.ScoreBoard),
    };
}
