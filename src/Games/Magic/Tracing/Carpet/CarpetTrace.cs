using Corvanta.PerfectTracingTool;
using Sounds = Corvanta.Games.Magic.Tracing.WordTraceAudioDB;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>
/// Letters make the carpet fly: the child sews them on, and each word takes it higher above the city. At the end all
/// whose names were sewn come along for a ride, and the child is the pilot.
/// </summary>
[Scene("Carpet Trace")]
sealed partial class CarpetTrace()
    : TracingGame(
        new AudioDB<Sounds>("Carpet"),
        "#15485A",
        new PerfectTracingMain(look, NightSky.Field),
        "WordTraceResourceData.Carpet"
    )
{
    static readonly TracingAssets look = new()
    {
        Marker = () => new SpriteRenderer(NightSky.Needle),
        MarkerHops = 0.22f,
        Grain = TraceGrain.Thread,
        Groove = "#EBD3A4",
        LargestSize = 4.8f,
    };

    readonly Actor saffi = new(Saffi.Puppet) { HasShadow = false, Order = 200 };
    readonly FlyingCarpet carpet = new();
    readonly Hanging card = new(() => Sounds.Tap.Play());
    readonly TextRenderer word = new("", 1)
    {
        Area = new Vector2(4.2f, 1.2f),
        AutoSize = (0.4f, 1.2f),
        Order = 1,
    };

    readonly List<StageObject> ground = [];

    bool WritesWholeWords => Lesson.Game.HasSkill("Phoneme Segmentation Writing");

    protected override Actor Companion => saffi;

    protected override IEnumerable<Asset> Needs => [NightSky.Sheet, Saffi.Puppet, .. base.Needs];

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(NightSky.Sky), NightSky.Corner).With(Sparkling(Sounds.MagicParticle));
        foreach (var (hook, size) in NightSky.Stars)
            Put("Star", new SpriteRenderer(NightSky.Star), hook).Sized(size).With(new Toy(Twinkle) { Swings = true });
        Put("Moon", new SpriteRenderer(NightSky.Moon), NightSky.MoonHook).With(new Toy(Twinkle) { Swings = true });
        ground.Add(Put("Hills", new SpriteRenderer(NightSky.Hills), NightSky.Corner).Object);
        ground.Add(Put("City", new SpriteRenderer(NightSky.City), NightSky.Corner).Object);
        Put("Card", new SpriteRenderer(NightSky.Card), NightSky.CardHook).With(card);
        card.Object.Put("Word", word, NightSky.CardWord);
        Put("Carpet", new SpriteRenderer(NightSky.Carpet)).With(carpet).With(new SortingGroup { Order = 2 });
        carpet.Object.Put("Tracing", Tracing, NightSky.FieldMiddle).Group.Order = 1;
        carpet.Object.Put("Saffi", saffi.SpeaksAs("Saffi"), NightSky.Seat).Sized(1.15f);
        var spool = saffi.Pin("armR").Put("Spool", new SpriteRenderer(NightSky.Spool) { Order = 201 }, new(0, -0.55f));
        carpet.Object.Put("Thread", new SewingThread(spool, Tracing.Marker));
    }

    protected override TraceWord Read(Question question) =>
        WritesWholeWords ? TraceWord.WholeOf(question) : TraceWord.Of(question);

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        Sink(words: Done.Count, seconds: 0);
    }

    protected override Story Play()
    {
        Tracing.HasCloseUps = WritesWholeWords;
        Sounds.Main.Play();
        yield return Enter();
        foreach (var next in Words.Skip(Done.Count))
        {
            yield return Wait.For(BringCarpet());
            if (!HasBegun)
            {
                yield return Say(Sounds.Intro);
                Say(WritesWholeWords ? Sounds.Instruct1 : Sounds.Instruct_LetterBlend, insteadOf: Moment.Task);
            }
            yield return Wait.For(Trace(next));

            yield return saffi.Play("cheer");
            yield return Wait.For(FlyHigher());
            yield return Wait.For(ShowPicture(next));
        }
        yield return Wait.For(FlyWithEverybody());
        Finish();
    }

    static void Twinkle() => Sounds.MagicParticle.Play();

    Story BringCarpet()
    {
        saffi.Play("fly");
        yield return carpet.FlyIn();
        saffi.Play("idle");
    }

    Story FlyHigher()
    {
        saffi.Play("fly");
        Sink(words: 1, seconds: 2.4f);
        yield return carpet.FlyOut();
        Tracing.ClearTraceLetters();
    }

    // The hills and the city stay below.
    void Sink(int words, float seconds)
    {
        foreach (var (i, layer) in ground.Index())
            layer.MoveBy(new Vector2(0, words * (-0.4f - 0.6f * i)), seconds).Eased(Ease.InOutSine);
    }

    Story ShowPicture(TraceWord found)
    {
        word.Text = found.Shown.IsColored ? found.Shown.ColoredText : found.Shown.Text;
        var guest = card.Object.Put("Guest", new Guest(found.Shown), NightSky.CardPicture);
        guest.Object.LocalScale = Vector3.UnitZ;
        yield return card.Lower();
        Sounds.MagicWin.Play();
        Particles.Burst(ParticleKind.Stars, guest.Object.Position.AsVector2());
        yield return guest.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        yield return word.DoAudioHighlight(found.Shown.Audio, word, Colour.Teal, Colour.Cream);
        yield return Wait.Seconds(0.8f);
        yield return card.Raise();
        guest.Object.Destroy();
    }
}
