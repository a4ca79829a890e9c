/*
 * Moves the trees down past the train and plants new ones at the top at random intervals. Awake
 * fills the whole height first, so that the land isn't bare when the window opens. A tree that
 * leaves at the bottom is only switched off, and Plant uses it again before it adds another
 * picture.
 */
namespace UI.TrainEnter;

/// <summary>Trees that pass on both sides of the train, from the top down. `speed`: canvas units a second.</summary>
public sealed class TrainTreesSpawner(float speed) : Element
{
    const float MinInterval = 0.5f, MaxInterval = 1, TreeSize = 230, Edge = 1100;
    static readonly string[] prototypes = ["train_tree_icon", "train_lime_tree_icon"];

    [Inject] readonly Random random = null!;

    float nextTreeIn;

    protected override void Awake()
    {
        Touchable = false;
        // At a speed of 420 this plants six trees, at -1100, -680, -260, 160, 580 and 1000.
        for (float y = -Edge; y < Edge; y += speed * MaxInterval) Plant(y);
    }

    protected override void Update(float dt)
    {
        for (int i = 0; i < Children.Count; i++)
        {
            var tree = (Element)Children[i];
            tree.Position -= new Vector2(0, speed * dt);
            if (tree.Position.Y < -Edge) tree.Active = false;
        }
        if ((nextTreeIn -= dt) > 0) return;
        nextTreeIn = random.Between(MinInterval, MaxInterval);
        Plant(Edge);
    }

    /// <summary>Behind all others, as it is further away.</summary>
    void Plant(float y)
    {
        var tree = Children.OfType<Picture>().FirstOrDefault(old => !old.Active) ?? Add(Icon(prototypes[0], TreeSize).Tinted(0x7C9CC8));
        tree.Art = random.Pick(prototypes);
        // One tree in three stands on the right; the others stand on the left, nearer to the
        // track.
        tree.Position = new(random.Next(3) == 0 ? random.Between(540, 580) : random.Between(-560, -490), y);
        tree.Active = true;
        tree.SiblingIndex = 0;
    }
}
