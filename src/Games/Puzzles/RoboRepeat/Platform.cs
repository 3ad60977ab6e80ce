using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>It comes up with two empty places, and goes down with two who belong together.</summary>
sealed class Platform(Dressing dressing) : Component
{
    /// <summary>Between its back and its front.</summary>
    public const int Passengers = 40;

    const int Back = 10;
    const int Front = 60;

    readonly Dictionary<Side, Place> places = [];

    public StageObject StandOf(Side side) => places[side].Object;

    /// <summary>Small hands are not exact: all around the platform counts.</summary>
    public static bool IsNear(Vector2 place) => Places.Landing.Contains(place);

    public void Prepare(Side side, Look look) => places[side].Show(look);

    /// <summary>Nobody is missing any more.</summary>
    public void Clear()
    {
        foreach (var place in places.Values)
            place.Object.IsOn = false;
    }

    public Beat Rise()
    {
        if (Object.Position.Y > Places.PlatformBelow.Y + 0.1f)
            return Wait.Frame;
        Sounds.SFX_PlatformIn.Play();
        return Object.MoveTo(Places.Platform, 1).Eased(Ease.OutBack).Then(() => Sounds.SFX_ElectricAppear.Play());
    }

    public Beat Sink(IEnumerable<Chatterer> twins)
    {
        foreach (var twin in twins)
            twin.Object.SetParent(Object);
        Sounds.SFX_PlatformOut.Play();
        return Object.MoveTo(Places.PlatformBelow, 1.1f).Eased(Ease.InBack);
    }

    public void Add(Side side) =>
        places[side] = Object.Put(
            "Place",
            new Place(side),
            new Vector2(side.IsLeft ? -Places.FromTheMiddle : Places.FromTheMiddle, dressing.StandHeight)
        );

    protected override void OnCreated()
    {
        Put("Back", dressing.PlatformBack, Back);
        if (dressing.PlatformFront is { } front)
            Put("Front", front, Front);
    }

    void Put(string name, Sprite picture, int order) => Object.Put(name, new SpriteRenderer(picture) { Order = order });

    /// <summary>An empty outline. Tapped, it calls those who could fill it.</summary>
    sealed class Place(Side side) : InteractableObject
    {
        readonly SpriteRenderer outline = new() { Order = Back + 1 };

        public void Show(Look look) => outline.Sprite = look.Outline;

        protected override void OnCreated()
        {
            base.OnCreated();
            Draggable = false;
            Object.Add(outline);
            Object.Add(new BoxCollider { Size = new Vector2(2, 2.8f), Offset = Places.Chest });
        }

        protected override void OnStartPointerDown() => side.Call();
    }
}
