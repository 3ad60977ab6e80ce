/*
 * Gives the pretend child a game whose course can be read back from its Diary. Cast sets the cards
 * out and keeps those that Play needs; Play then asks for one deed after another, each through
 * Ask, which shows a hint when the answer is slow. Taps and missed drops write their own lines, so
 * a good tap on the bell gives "ring" from the card and "right" from Play.
 */
namespace Corvanta.Stage.Tests;

/// <summary>A small game: after a greeting, ring the bell and not the pan, pack the apple, draw a roof.</summary>
sealed class Picnic : Storyboard
{
    const float SecondsToAHint = 8;

    static readonly Vector2[] roofLine = [new(-0.9f, -0.5f), new(0, 0.8f), new(0.9f, -0.5f)];

    Tappable bell = null!;
    Tappable pan = null!;
    Draggable apple = null!;
    StageObject basket = null!;
    Slate slate = null!;

    public bool GivesHints { get; set; } = true;

    public List<string> Diary { get; } = [];

    protected internal override void Cast()
    {
        var door = Card.At("door", y: 3)
            .Add(new Tappable { Role = CueRole.Exit, Tapped = { () => Diary.Add("left") } });
        door.Object.LocalScale = new Vector3(8, 2, 1);
        Card.At("cat", -6, -3).Add(new Tappable { Tapped = { () => Diary.Add("purr") } });
        bell = Card.At("bell", x: -6).Add(new Tappable { Tapped = { () => Diary.Add("ring") } });
        pan = Card.At("pan", x: -3).Add(new Tappable());
        basket = Card.At("basket", 6, -3);
        apple = Card.At("apple", -2, -3).Add(new Draggable { Missed = { () => Diary.Add("dropped") } });
        slate = Card.At("slate", x: 4).Add(new Slate());
    }

    protected override Story Play()
    {
        yield return Wait.Seconds(3);

        // The wait for the bell is made once and outlives wrong taps, while each pass makes a new
        // pan wait and a new Ask, so a wrong tap starts the eight seconds again.
        for (var right = bell.Tap(); !right.IsOver; )
        {
            yield return Ask(bell, Wait.Any(right, pan.Tap(CueRole.Wrong)));
            Diary.Add(right.IsOver ? "right" : "wrong");
        }

        yield return Ask(apple, apple.DropOn(basket));
        Diary.Add("packed");

        var roof = slate.Object.Add(Cue.Trace(roofLine));
        yield return Ask(slate, Wait.Until(() => slate.HasPassed(roofLine)));
        roof.Destroy();
        Diary.Add("drawn");

        Object.Add(Cue.End());
    }

    /// <summary>
    /// The hint is there from the start but shows only once the time is up, and goes when the
    /// answer comes.
    /// </summary>
    Beat Ask(Component about, Beat answer)
    {
        var due = Wait.Seconds(SecondsToAHint);
        var hint = about.Object.Add(Cue.Hint().While(() => GivesHints && due.IsOver));
        return Wait.For(Asking());

        Story Asking()
        {
            yield return answer;
            hint.Destroy();
        }
    }

    sealed class Slate : Component
    {
        readonly List<Vector2> stroke = [];

        /// <summary>
        /// Order does not count, but one stroke must come within 0.1 of each point, as a new press
        /// clears the list.
        /// </summary>
        public bool HasPassed(Vector2[] points) =>
            points.All(point => stroke.Exists(each => Vector2.Distance(each, point) < 0.1f));

        protected override void Update()
        {
            if (Input.PressBegan)
                stroke.Clear();
            // Kept relative to the slate, as roofLine is: with the slate at x 4, the roof's top is
            // touched at world x 4.
            if (Input.IsPressed)
                stroke.Add(Input.InWorld - Object.Position.AsVector2());
        }
    }
}
