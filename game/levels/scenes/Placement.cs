namespace Levels;

/// <summary>Where a scene object stands: once or many times.</summary>
public sealed class Placement
{
    public required SceneObject what;

    /// <summary>The name by which other objects and waves refer to it. A "#" stands for the number of each copy.</summary>
    public string? name;
    public bool active = true;

    /// <summary>Each place is [x, z], [x, z, degrees] or [x, z, degrees, size].</summary>
    public float[][] at = [[0, 0]];
    public float y;

    /// <summary>Each place begins a row of so many, one `step` apart.</summary>
    public int count = 1;
    public Vector2 step;
    /// <summary>
    /// Instead of a row: strewn over a rectangle of this size around the place, each turned and sized a little differently.
    /// </summary>
    public Vector2? scatter;

    public void AddTo(Node parent)
    {
        int number = 0;
        foreach (var place in at)
        {
            var random = new Random((int)(place[0] * 7919 + place[1] * 613) + count);         // a place looks the same at every visit
            for (int i = 0; i < count; i++)
            {
                var spot = new Vector2(place[0], place[1]);
                float turn = place.ElementAtOrDefault(2);
                float size = place.Length > 3 ? place[3] : 1;
                if (scatter is { } area)
                {
                    spot += area * new Vector2(random.Between(-0.5f, 0.5f), random.Between(-0.5f, 0.5f));
                    turn = random.Between(0, 360);
                    size *= random.Between(0.85f, 1.35f);
                }
                parent.Add(Create(spot + step * i, turn, size, ++number));
            }
        }
    }

    Body Create(Vector2 spot, float turn, float size, int number)
    {
        var body = what.Create();
        body.Position = new(spot.X, y, spot.Y);
        body.Heading = turn;
        body.Active = active;
        body.Scale *= size;
        if (name != null) body.Name = name.Replace("#", $"{number}");
        return body;
    }

    internal void Check(Action<string> fault)
    {
        if (at.Any(place => place.Length is < 2 or > 4)) fault("a place is [x, z], [x, z, degrees] or [x, z, degrees, size]");
    }
}
