namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>Bushes close over the key, and part again where a bunny hides.</summary>
public sealed class KeyHangerBushes() : Cover(rustleIn, rustleOut)
{
    static readonly SoundClip rustleIn = SoundClip.At("Effects/paper-rustle-4.ogg");
    static readonly SoundClip rustleOut = SoundClip.At("Effects/paper-rustle-2.ogg");

    static readonly (float X, float Y)[] places =
    [
        (200, 1060),
        (700, 1120),
        (1250, 1080),
        (1750, 1050),
        (0, 700),
        (480, 640),
        (1000, 720),
        (1500, 660),
        (1920, 700),
        (220, 260),
        (760, 220),
        (1240, 300),
        (1740, 240),
    ];

    readonly List<StageObject> bushes = [];

    public static Asset[] Needs => [KeyHangerScenery.Sheet, rustleIn, rustleOut];

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Hold(KeyHangerScenery.Sheet);
        foreach (var _ in places)
            bushes.Add(Piece(Object, KeyHangerScenery.Bush).Object);
        Arrange();
    }

    // From both sides, each a little later than the one before.
    protected override void Arrange()
    {
        foreach (var (index, bush) in bushes.Index())
        {
            var (x, y) = places[index];
            var gone = Math.Clamp(Opening * 1.4f - 0.4f * index / places.Length, 0, 1);
            var side = x < Screen.Width / 2f ? -1 : 1;
            bush.IsOn = Opening < 1;
            bush.LocalPosition = new Vector3(x + side * 1500 * gone * gone, Screen.Height - y - 240 * gone, 0);
            bush.LocalAngle = side * 30 * gone;
        }
    }
}
