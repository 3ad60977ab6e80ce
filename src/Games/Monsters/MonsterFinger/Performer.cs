/*
 * Lets a show move a paper figure about and turn it. Shows move and scale the outer object, while
 * Roll turns an inner one that holds the paper, so a figure can jump and turn at once. The inner
 * one exists only after OnCreated, so no roll may come earlier.
 */
namespace Corvanta.Games.Monsters.FingerGame;

/// <summary>A figure that is ticklish, and can turn head over heels.</summary>
sealed class Performer(Puppet puppet) : InteractableObject
{
    readonly Actor paper = new(puppet);
    StageObject middle = null!;

    public event Action? Touched;

    public string Doing => paper.Doing;

    public Vector2 Head => paper.PlaceOf("eyes");

    /// <summary>In the air it casts no shadow.</summary>
    public Beat Play(string motion)
    {
        paper.HasShadow = motion is not ("fly" or "hold");
        return paper.Play(motion);
    }

    public void LookAt(Vector2 place) => paper.LookAt(place);

    public void Wear(string look, string on) => paper.Wear(look, on);

    /// <summary>Rolls about its own middle.</summary>
    public Tween Roll(float degrees, float seconds) => middle.TurnBy(degrees, seconds).Eased(Ease.InOutSine);

    public Tween Somersault(float seconds)
    {
        this.JumpTo(Object.Position, 1.3f, seconds);
        return Roll(-360, seconds);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        // The paper hangs as far below the pivot as the pivot is above the object, 1.5 or 1.3, so
        // it stays in place.
        var height = paper.Puppet == Shaggy.Violet ? 1.5f : 1.3f;
        middle = new StageObject("Middle", Object) { LocalPosition = new Vector3(0, height, 0) };
        middle.Put("Paper", paper, new Vector2(0, -height));
    }

    protected override void OnStartPointerDown()
    {
        // Goes round Play, so a figure tickled in the air stays without a shadow.
        paper.Play("giggle");
        Touched?.Invoke();
    }
}
