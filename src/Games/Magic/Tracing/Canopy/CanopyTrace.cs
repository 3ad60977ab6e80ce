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

    Actor Crawler => Tracing.Marker.Object.GetInChildren<Actor>()!;

    protected override IEnumerable<Asset> Needs =>
        [Treetops.Sheet, Koko.Puppet, Ladybug.Puppet, .. PerfectTracingMain.Needs];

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

    protected override Story Play()
    {
        Sounds.Main.Play();
        yield return Enter();
        foreach (var (number, next) in Words.Index())
        {
            Sounds.Leaf.Play();
            yield return hoop.Lower();
            hollow.Rustle();
            koko.Play("point");
            if (number == 0)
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

    Story Celebrate()
    {
        Complete();
        Sounds.Main.FadeOut(0.5f);
        Sounds.Victory.Play();
        foreach (var (i, guest) in guests.Index())
            guest.StartRoutine(guest.Dance(Treetops.DanceFloor[i % Treetops.DanceFloor.Length], 0.3f * i));
        vine.TurnTo(16, 0.9f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        koko.Play("cheer");
        yield return Wait.Seconds(1);
        Particles.Burst(ParticleKind.Confetti, Treetops.Hook + Treetops.HoopMiddle);
        yield return Say(Sounds.Outro);
        koko.Play("cheer");
        yield return Wait.Seconds(2);
    }
}
