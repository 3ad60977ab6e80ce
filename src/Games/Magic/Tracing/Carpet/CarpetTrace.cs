using Corvanta.PerfectTracingTool;
using Sounds = Corvanta.Games.Magic.Tracing.WordTraceAudioDB;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>
/// Letters make the carpet fly: the child sews them on, and each word takes it higher above the city. At the end all
/// whose names were sewn come along for a ride.
/// </summary>
[Scene("Carpet Trace")]
sealed class CarpetTrace()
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

    protected override IEnumerable<Asset> Needs => [NightSky.Sheet, Saffi.Puppet, .. PerfectTracingMain.Needs];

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
        carpet.Object.Put("Tracing", Tracing).Group.Order = 1;
        carpet.Object.Put("Saffi", saffi.SpeaksAs("Saffi"), NightSky.Seat).Sized(1.15f);
        var spool = saffi.Pin("armR").Put("Spool", new SpriteRenderer(NightSky.Spool) { Order = 201 }, new(0, -0.55f));
        carpet.Object.Put("Thread", new SewingThread(spool, Tracing.Marker));
    }

    protected override TraceWord Read(Question question) =>
        WritesWholeWords ? TraceWord.WholeOf(question) : TraceWord.Of(question);

    protected override Story Play()
    {
        Tracing.HasCloseUps = WritesWholeWords;
        Sounds.Main.Play();
        yield return Enter();
        foreach (var (number, next) in Words.Index())
        {
            yield return Wait.For(BringCarpet());
            if (number == 0)
            {
                yield return Say(Sounds.Intro);
                Say(WritesWholeWords ? Sounds.Instruct1 : Sounds.Instruct_LetterBlend, insteadOf: Moment.Task);
            }
            yield return Wait.For(Trace(next));

            yield return saffi.Play("cheer");
            yield return Wait.For(FlyHigher());
            yield return Wait.For(ShowPicture(next));
        }
        yield return Wait.For(TakeEverybodyAlong());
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
        foreach (var (i, layer) in ground.Index())
            layer.MoveBy(new Vector2(0, -0.4f - 0.6f * i), 2.4f).Eased(Ease.InOutSine);
        yield return carpet.FlyOut();
        Tracing.ClearTraceLetters();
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

    Story TakeEverybodyAlong()
    {
        Complete();
        Sounds.Main.FadeOut(0.5f);
        Sounds.Victory.Play();
        foreach (var (i, rider) in Words.Index())
            TakeAlong(rider, (i - (Words.Count - 1) / 2f) * Math.Min(3.6f, NightSky.Field.X / Words.Count));
        StartRoutine(SendLanterns());
        yield return Wait.For(BringCarpet());
        var words = Say(Sounds.Outro);
        saffi.Play("fly");
        yield return carpet.FlyLoop();
        yield return words;
        yield return saffi.Play("cheer");
    }

    void TakeAlong(TraceWord rider, float x)
    {
        carpet.Object.Put("Guest", new Guest(rider.Shown), new Vector2(x, 0.65f)).Sized(0.7f);
        var name = new TextRenderer(rider.Written.Text, 1) { Colour = Colour.Coral, Order = 3 };
        carpet.Object.Put("Name", name, new Vector2(x, -0.75f));
    }

    Story SendLanterns()
    {
        for (var i = 0; i < 9; i++)
        {
            var from = new Vector2(-7 + i * 5 % 9 * 1.75f, -6.5f);
            var lantern = Put("Lantern", new SpriteRenderer(NightSky.Lantern), from).Sized(0.7f + 0.1f * (i % 3));
            lantern.MoveYTo(7, 9 + i % 4).Eased(Ease.Linear).Then(lantern.Object.Destroy);
            lantern.MoveXTo(from.X + 0.6f, 1.8f).Eased(Ease.InOutSine).ThereAndBack().Forever();
            yield return Wait.Seconds(0.5f);
        }
    }
}
