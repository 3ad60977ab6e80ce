namespace Corvanta.Accounts;

/// <summary>The big wheel. However it is turned, its cabins hang straight down, and swing when it stops.</summary>
sealed class AvatarWheel : Component
{
    const float CabinRadius = 160;

    readonly List<StageObject> pins = [];

    /// <summary>Anticlockwise, in degrees.</summary>
    public float Turn
    {
        get;
        set
        {
            field = Object.LocalAngle = value;
            foreach (var pin in pins)
                pin.LocalAngle = -value;
        }
    }

    public static AvatarWheel Put(IPlaced page)
    {
        var wheel = page.Object.Put("Wheel", new AvatarWheel(), Canvas.Spot(FairScenery.Hub.X, FairScenery.Hub.Y));
        for (var spoke = 0; spoke < FairScenery.Spokes; spoke++)
            wheel.PutPicture("Spoke", FairScenery.Spoke).Object.LocalAngle = (spoke + .5f) * 360 / FairScenery.Spokes;
        return wheel;
    }

    /// <param name="angle">Clockwise from the top.</param>
    public Button Seat(AvatarData avatar, float angle, StageObject group, CueRole role)
    {
        var pin = new StageObject("Pin", group)
        {
            LocalPosition = new Vector3(Angles.Direction(90 - angle) * FairScenery.Radius, 0),
        };
        pins.Add(pin);
        var cabin = pin.Put("Cabin", new Springy());
        cabin.PutPicture("Hanger", FairScenery.Hanger);
        var button = cabin.PutPictureButton(
            avatar.Name,
            avatar.Image,
            new(2 * CabinRadius),
            new(0, -CabinRadius - 20),
            role,
            CabinRadius
        );
        button.Face!.ScaleTo(.9f);
        return button;
    }

    public void Swing(float push) => Object.AllInChildren<Springy>().ForEach(cabin => cabin.Nudge(push));
}
