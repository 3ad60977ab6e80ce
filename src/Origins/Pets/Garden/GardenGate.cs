namespace Corvanta.PetRoom;

/// <summary>The gate of the bunnies' garden: it closes behind whoever was caught, and opens for whoever comes.</summary>
public sealed class GardenGate() : Cover(closes, opens)
{
    static readonly SoundClip closes = SoundClip.At("Effects/door-close.ogg");
    static readonly SoundClip opens = SoundClip.At("Effects/door-open.ogg");

    // Nothing is to be seen over its points.
    const float Points = 110;

    readonly List<StageObject> wings = [];

    public static Asset[] Needs => [GardenScenery.GateSheet, closes, opens];

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Hold(GardenScenery.GateSheet);
        foreach (var hinge in (int[])[0, Screen.Width])
            wings.Add(Piece(Object, GardenScenery.Gate).Object);
        Arrange();
    }

    // They turn in their hinges.
    protected override void Arrange()
    {
        var width = Screen.PixelsPerUnit * (1 - Ease.InOutCubic.At(Opening));
        foreach (var (side, wing) in wings.Index())
        {
            wing.IsOn = Opening < 1;
            wing.LocalPosition = new Vector3(side * Screen.Width, Screen.Height + Points, 0);
            wing.LocalScale = new Vector3(side == 0 ? width : -width, Screen.PixelsPerUnit, 1);
        }
    }
}
