using Corvanta.PerfectTracingTool;
using Sounds = Corvanta.Games.Magic.Tracing.CanopyTraceAudioDB;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>
/// A ladybug is led along a letter, high up in a tree. Then the leaves open: out comes somebody whose name has that
/// letter in it.
/// </summary>
[Scene("Canopy Trace")]
sealed class CanopyTrace()
    : TracingGame(new AudioDB<Sounds>(), Colour.Moss, new PerfectTracingMain(look, room), "CanopyTraceResourceData")
{
    static readonly Vector2 room = new(4.7f, 4.5f);
    static readonly TracingAssets look = new()
    {
        Marker = () => new Actor(Ladybug.Puppet) { HasShadow = false },
        MarkerTurns = true,
        Groove = "#E4D2A6",
        Blast = ParticleKind.Leaves with { Burst = 8 },
    };

    readonly Actor koko = new(Koko.Puppet) { HasShadow = false };
    readonly Toy vine = new(Rustle) { Swings = true };
    readonly Hanging hoop = new(Rustle);
    readonly Hanging board = new(Rustle);
    readonly Hollow hollow = new();
    readonly TextRenderer word = new("", 1)
    {
        Area = new Vector2(4.6f, 1.3f),
        AutoSize = (0.4f, 1.3f),
        Order = 1,
    };

    readonly List<Guest> guests = [];

    protected override Actor Companion => koko;

    Actor Crawler => Tracing.Marker.Object.GetInChildren<Actor>(includeInactive: true)!;

    protected override IEnumerable<Asset> Needs => [Treetops.Sheet, Koko.Puppet, Ladybug.Puppet, .. base.Needs];

    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(Treetops.Scenery), Treetops.Corner).With(Sparkling(Sounds.Leaf));
        Put("Hollow", hollow, Treetops.Hollow);
        Put("Vine", new SpriteRenderer(Treetops.Vine), Treetops.KokosVine).With(vine);
        vine.Object.Put("Koko", koko.SpeaksAs("Koko"), Treetops.Koko).Sized(1.16f);
        Put("Hoop", new SpriteRenderer(Treetops.Hoop), Treetops.Hook).With(hoop);
        hoop.Object.Put("Tracing", Tracing, Treetops.HoopMiddle);
        Tracing.OnTraceStart += () => Crawler.Play("walk");
        Tracing.OnTraceEnd += () => Crawler.Play("idle");
        Put("Board", new SpriteRenderer(Treetops.Board), Treetops.Hook).With(board);
        board.Object.Put("Word", word, Treetops.BoardWord);
        Put("Crown", new SpriteRenderer(Treetops.Crown) { Order = 5 }, Treetops.Corner);
    }

    protected override TraceWord Read(Question question) => TraceWord.Of(question);

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        foreach (var (seat, word) in WordsDone.Index())
            guests.Add(Put("Guest", new Guest(word.Shown), Treetops.Seats[seat % Treetops.Seats.Length]));
    }

    protected override Story Play()
    {
        Sounds.Main.Play();
        yield return Enter();
        foreach (var next in Words.Skip(Done.Count))
        {
            Sounds.Leaf.Play();
            yield return hoop.Lower();
            hollow.Rustle();
            koko.Play("point");
            if (!HasBegun)
                Say(Sounds.Intro, insteadOf: Moment.Task);
            Tracing.PlaysLetterSounds = !next.IsLong;
            yield return Wait.For(Trace(next));

            koko.Play("cheer");
            yield return Wait.For(Meet(next));
        }
        yield return Wait.For(Celebrate());
        Finish();
    }

    static void Rustle() => Sounds.Leaf.Play();

    // Out of the hollow, onto the board beside its name, and down to the others.
    Story Meet(TraceWord found)
    {
        var guest = Put("Guest", new Guest(found.Shown), Treetops.Hollow);
        guests.Add(guest);
        hoop.Raise().Then(Tracing.ClearTraceLetters);
        yield return hollow.Open();
        word.Text = found.Shown.IsColored ? found.Shown.ColoredText : found.Shown.Text;
        Sounds.BoardFallingOutOfTheTree.Play();
        yield return board.Lower();
        yield return guest.HopTo(Treetops.Hook + Treetops.BoardPicture, 1);
        yield return word.DoAudioHighlight(found.Shown.Audio, word, Colour.Teal, Colour.Cream);
        yield return Wait.Seconds(0.8f);

        guest.HopTo(Treetops.Seats[(guests.Count - 1) % Treetops.Seats.Length], Guest.Small);
        hollow.Close();
        yield return board.Raise();
    }

    // Koko fetches them all for a swing, and the vine is not made for so many.
    Story Celebrate()
    {
        Sounds.Main.FadeOut(0.5f);
        Sounds.Victory.Play();
        Tweens.Of(vine.Object).Kill();
        yield return vine.TurnTo(-16, 0.4f).Eased(Ease.OutSine);
        vine.MoveXTo(Treetops.Hook.X, 0.8f).Eased(Ease.InOutSine);
        yield return vine.TurnTo(20, 0.6f).Eased(Ease.InOutSine);
        yield return vine.TurnTo(0, 0.5f).Eased(Ease.InOutSine);
        foreach (var (i, guest) in guests.Index())
        {
            Sounds.Leaf.Play();
            var perch = Treetops.Perches[i % Treetops.Perches.Length];
            yield return guest.HopTo(vine.Object.ToWorld(new Vector3(perch, 0)).AsVector2(), Guest.Small * 1.2f);
            guest.Object.SetParent(vine.Object);
            vine.NudgeBy(new Vector2(0, -0.25f), 0.1f).ThereAndBack();
        }
        koko.Play("cheer");
        yield return vine.TurnTo(-24, 0.5f).Eased(Ease.OutSine);
        vine.TurnTo(24, 0.85f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        yield return Say(Sounds.Outro, insteadOf: Moment.Right);
        yield return Wait.For(Tumble());
        koko.Play("cheer");
        yield return Wait.Seconds(2.4f);
    }

    // Down into the leaves, and out again.
    Story Tumble()
    {
        Tweens.Of(vine.Object).Kill();
        Sounds.Snap.Play();
        koko.Play("surprise");
        yield return vine.TurnTo(0, 0.25f);
        yield return vine.MoveBy(new Vector2(0, -11), 0.6f).Eased(Ease.InQuad);
        Sounds.Landing.Play();
        foreach (var x in new[] { 560, 880, 1200 })
            Particles.Burst(ParticleKind.Leaves, Screen.Spot(x, 1160));
        yield return Wait.Seconds(0.6f);

        foreach (var (i, guest) in guests.Index())
        {
            guest.Object.SetParent(null);
            guest.StartRoutine(guest.Dance(Treetops.DanceFloor[i % Treetops.DanceFloor.Length], 0.2f * i));
        }
        koko.Object.SetParent(null);
        koko.Object.Angle = 0;
        yield return koko.JumpTo(Treetops.Clearing, 3, 0.7f);
        Particles.Burst(ParticleKind.Confetti, Treetops.Hook + Treetops.HoopMiddle);
    }
}
