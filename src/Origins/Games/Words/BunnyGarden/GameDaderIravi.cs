using Corvanta.Look.Classic.BunnyGarden;
using Corvanta.PerfectTracingTool;
using Corvanta.Zadarid.Platform.OX;
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>
/// Words that a child writes into the soil grow into food for hungry bunnies. Whoever has eaten turns into a super bunny
/// and shoots the word down into the burrow, where it is read and hung up.
/// </summary>
[Scene("GameDaderIravi")]
public sealed partial class GameDaderIravi() : WordGame("DaderIravi", new AudioDB<Sounds>())
{
    const int CardsOfFirstGrade = 4;

    readonly PerfectTracingMain tracing = new(
        new()
        {
            Marker = () => new SpriteRenderer(GardenScenery.Sprout),
            Dot = GardenScenery.Seed,
            Groove = "#4B2C33",
            Line = "#6B4A2E",
            Blast = ParticleKind.Leaves with { Burst = 6 },
        },
        room: new Vector2(10.6f, 4.7f)
    );
    readonly GardenDay day = new(Clock.Now);
    readonly Camera view = new();
    readonly Actor pellix = new(Pellix.Front);
    readonly Actor mrsWarren = new(GardenBunnies.MrsWarren) { HasShadow = false };
    readonly Actor mrWarren = new(GardenBunnies.MrWarren) { HasShadow = false };
    FenceGuest guest = null!;
    Furrows furrows = null!;
    Gallery gallery = null!;
    StageObject air = null!;
    StageObject garden = null!;
    StageObject burrow = null!;
    SpriteRenderer can = null!;
    SpriteRenderer horn = null!;
    SpriteRenderer power = null!;

    protected override IEnumerable<Asset> Needs =>
        [
            day.Season.Sheet,
            GardenScenery.Sheet,
            LostThing.Sheet,
            BurrowScenery.Sheet,
            day.Guest.Puppet,
            Pellix.Front,
            .. GardenBunnies.Hungry,
            GardenBunnies.MrsWarren,
            GardenBunnies.MrWarren,
            .. PerfectTracingMain.Needs,
        ];

    protected override bool ReportsItself => true;

    // Only the seeds are chosen at a glance.
    protected override float TimeToThink => Guide.Phase == Moment.First ? Patience.Thinking : Patience.Reading;

    /// <summary>A child's first level is short.</summary>
    protected override int LevelLength =>
        Math.Min(Level.Questions.Count, Grade == 1 ? CardsOfFirstGrade : int.MaxValue);

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Camera", view).Object.Tag = Camera.MainTag;
        garden = Put("Garden");
        PutSeason();
        garden
            .Put("Pellix", pellix.SpeaksAs("Pellix"), GardenScenery.BetweenBushes)
            .Sized(1.7f)
            .With(new Toy(() => Sounds.Chirp.Play()));
        garden.Put("Sign", new SpriteRenderer(GardenScenery.Sign) { Order = 10 }, GardenScenery.SignPlace);
        furrows = garden.Put("Word", tracing, GardenScenery.Word).Object.Add(new Furrows(tracing));
        tracing.Group.Order = GardenScenery.Growing;
        can = garden
            .Put(
                "Can",
                new SpriteRenderer(GardenScenery.Can) { Order = GardenScenery.Eating + 5 },
                GardenScenery.CanPlace
            )
            .With(new Toy(() => Sounds.SeedsFall.Play()));
        garden.Put(
            "Front",
            new SpriteRenderer(GardenScenery.Front) { Order = GardenScenery.Board },
            GardenScenery.Corner
        );
        HideBunnies();

        burrow = Put("Burrow");
        burrow.LocalPosition = new Vector3(0, -Screen.Height / Screen.PixelsPerUnit, 0);
        burrow
            .Put("Parlour", new SpriteRenderer(BurrowScenery.Parlour), GardenScenery.Corner)
            .With(Sparkling(Sounds.Rustle));
        gallery = burrow.Put(
            "Gallery",
            new Gallery([.. Level.Questions.Take(LevelLength).Select(each => each.Wanted)])
        );
        horn = burrow
            .Put("Horn", new SpriteRenderer(BurrowScenery.Horn) { Order = 20 }, BurrowScenery.Mouth)
            .With(new Toy(() => Sounds.Horn.Play()));
        power = burrow.Put(
            "Power",
            new SpriteRenderer(BurrowScenery.PowerOff) { Order = 20 },
            BurrowScenery.PowerPlace
        );
        PutIntoHole(mrsWarren, BurrowScenery.LeftHole);
        PutIntoHole(mrWarren, BurrowScenery.RightHole);
        burrow.Put(
            "Rims",
            new SpriteRenderer(BurrowScenery.Rims) { Order = BurrowScenery.InFront },
            GardenScenery.Corner
        );

        tracing.ThisWordIsNotTracedAccurately += () => Miss();
        tracing.OnGoneOnAlone += TellToPull;
        tracing.OnLetterTraceComplete += ComeNear;
        tracing.OnTraceStart += SoundOut;
        tracing.OnTraceEnd += () => sounding?.Stop();
        tracing.OnLetterTraceComplete += KeepLetter;
        tracing.OnSegmentComplete += Hit;
        tracing.OnComeNearer += Advance;
        tracing.PlaysLetterSounds = false;
        LeadOnFirstDay();
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Sowing.Play();
        yield return Enter();
        yield return Wait.For(Arrive());
        foreach (var question in Questions)
        {
            var card = Answered;
            yield return Wait.For(Invite(card));
            yield return Wait.For(Sow(card));
            yield return Wait.For(Write(question.Wanted, isNew: card == 0));
            yield return Wait.For(Water(card));
            yield return Wait.For(ComeToLight(day.LostUnder(card)));
            yield return Wait.For(Feast(day.LostUnder(card)));
            yield return Wait.For(Read(question.Wanted, card));
            yield return Wait.For(HangUp(card));
            yield return Wait.For(ComeUp());
        }
        yield return Wait.For(LightUp());
        Finish();
    }

    // Pellix says himself that only one bunny is left.
    protected override void OnAsked(Question question) { }

    void PutSeason()
    {
        garden.Put("Bed", new SpriteRenderer(day.Season.Bed), GardenScenery.Corner).With(Sparkling(Sounds.Rustle));
        guest = garden.Put("Guest", new FenceGuest(day.Guest), FenceGuest.FirstPlace);
        var fence = new SpriteRenderer(day.Season.Fence) { Order = GardenScenery.Fenced };
        garden.Put("Fence", fence, GardenScenery.Corner);
        air = garden
            .Put(
                "Air",
                new Particles(day.Season.Air) { Order = GardenScenery.Fenced + 1, PlaysByItself = true },
                GardenScenery.Top
            )
            .Object;
    }

    // What is in the air stays there when the view moves.
    Beat GoDown()
    {
        air.IsOn = false;
        return Wait.All(garden.MoveYTo(Storey, SecondsDown), burrow.MoveYTo(0, SecondsDown));
    }

    Beat GoUp() =>
        Wait.All(garden.MoveYTo(0, SecondsDown).Then(() => air.IsOn = true), burrow.MoveYTo(-Storey, SecondsDown));

    // Nothing of them shows below the rim.
    void PutIntoHole(Actor bunny, Vector2 hole)
    {
        var inside = new SortingGroup { Order = 50, Clip = BurrowScenery.AboveRim };
        burrow
            .Put("Hole", inside, hole)
            .Object.Put("Bunny", bunny, BurrowScenery.InHole)
            .With(new Toy(() => Sounds.Squeak.Play()));
        bunny.Play("away");
    }

    // The garden is a part of the story then: it leads on to the next scene, and before that only out of it.
    void LeadOnFirstDay()
    {
        var firstDay = new OpeningExperienceServices();
        if (firstDay.GetOXCompleted())
            return;
        firstDay.Save(OpeningExperienceServices.Checkpoint, OpenedAs);
        Back.LeadsTo = OpeningExperienceServices.WayOut;
    }
}
