namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>A dinosaur at the side of the court.</summary>
sealed class Player(Puppet puppet, (Sprite Paper, string Part) wear, string? speaker = null) : InteractableObject
{
    public static readonly string[] Teams = [Colour.Coral, Colour.Marigold, Colour.Lilac, Colour.Rose, Colour.Egg];

    /// <summary>Its motions of joy.</summary>
    public static readonly string[] Cheers = ["cheer", "prance", "shout"];

    readonly Actor paper = new(puppet);

    public bool FacesLeft
    {
        init => paper.FacesLeft = value;
    }

    /// <summary>Both wear the same colour.</summary>
    public int Team { get; init; }

    public event Action? Touched;

    public Beat Play(string motion) => paper.Play(motion);

    /// <summary>Hops in from the wings.</summary>
    public Tween Enter(Vector2 place) => Object.JumpTo(place, 0.7f, 1.2f, hops: 3);

    public Tween HopTo(float x, int hops) =>
        Object.JumpTo(new Vector2(x, Object.Position.Y), 0.7f, hops * 0.4f, hops: hops);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(speaker == null ? paper : paper.SpeaksAs(speaker));
        var worn = paper.Pin(wear.Part).Put("Team wear", new SpriteRenderer(wear.Paper) { Order = 1 });
        var skins = Object.Add(new SkinSets());
        skins.Skins.AddRange(Teams.Select(team => new ColorConfiguration(team, [new(worn, team)])));
        skins.ApplySkin(Team);
    }

    protected override void OnStartPointerDown()
    {
        paper.Play("tickled");
        Touched?.Invoke();
    }
}
