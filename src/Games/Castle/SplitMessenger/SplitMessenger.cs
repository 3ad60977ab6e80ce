using Sounds = Corvanta.Games.Castle.SplitMessengerGame.SplitMessengerAudioDB;

namespace Corvanta.Games.Castle.SplitMessengerGame;

/// <summary>
/// Two queens live too far apart to hear one another. The child sends a word or a sentence over in pieces, by horse, and
/// puts it together again on the other side.
/// </summary>
[Scene("Split Messenger"), NeedsLesson]
public sealed partial class SplitMessenger() : MiniGame(new AudioDB<Sounds>(), Colour.Marigold)
{
    const int BetweenHorses = 4;
    const int FirstHorse = 10;

    // Each message goes the other way than the one before.
    const string NextWay = "LEVEL";

    readonly Actor rosalind = new(QueenPuppet.Rosalind) { Order = 3 };
    readonly Actor adaeze = new(QueenPuppet.Adaeze) { Order = 3 };
    readonly Actor farAdaeze = new(QueenPuppet.Adaeze) { Order = -8, HasShadow = false };
    readonly SpriteRenderer line = new(Court.Line) { Order = 6 };
    readonly LetterColours colours = new();
    readonly List<Horse> horses = [];
    readonly List<Card> tiles = [];
    Road road = null!;
    Camera view = null!;
    StageObject horizon = null!;
    int asks;

    /// <summary>There is time for one message.</summary>
    public override IEnumerable<Question> Taught => base.Taught.Take(1);

    protected override string Mechanic => "drag";

    protected override float TimeToThink => Patience.Reading;

    protected override float? Share(Question question) => null;

    Question Message => Lesson.Questions[0];

    /// <summary>Words travel between castles, sentences between towns.</summary>
    bool IsSentence => Lesson.Game.Competency.Equals("Simple Sentences");

    protected override IEnumerable<Asset> Needs =>
        [
            Court.Sheet,
            Realm.Castles.Sheet,
            Realm.Towns.Sheet,
            QueenPuppet.Rosalind,
            QueenPuppet.Adaeze,
            .. HorsePuppet.All,
        ];

    protected override void Cast()
    {
        var way = Settings.GetInt(NextWay, Chance.Range(0, 2));
        road = new Road(leadsLeft: way == 1);
        Settings.SetInt(NextWay, way);
        view = Put("Camera", new Camera());
        view.Object.Tag = Camera.MainTag;
        Put("Rosalind", rosalind.SpeaksAs("Rosalind"), road.Rosalind).Sized(1.2f).With(new Toy(Remind));
        Put("Adaeze", adaeze.SpeaksAs("Adaeze"), road.Adaeze).Sized(1.2f).With(new Toy(Plead));
        horizon = new StageObject("Horizon", view.Object);
        horizon
            .Put("Far Adaeze", farAdaeze.SpeaksAs("Adaeze"), road.FarAdaeze)
            .Sized(0.7f)
            .With(new Toy(() => Reply(farAdaeze, Sounds.QueenShrug)));
        Put("Line", line, road.Corner).Object.LocalScale = new Vector3(road.Side, 1, 1);
    }

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        PutScenery(IsSentence ? Realm.Towns : Realm.Castles);
        if (HasBegun)
            FindMessage();
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        yield return Enter();
        if (horses is [])
            using (InputController.Disabled)
            {
                yield return Wait.For(IsSentence ? CallAcross() : ShoutAcross());
                yield return Wait.For(CallHorses());
            }

        Analytics.RecordTapsForScreen1();
        Begin(Message);
        if (horses.Exists(horse => horse.Tile == null))
            yield return Wait.For(LoadHorses());
        if (arrived.Count < horses.Count)
            yield return Wait.For(Race());
        yield return Wait.For(PutTogether());
        Complete();
        yield return Wait.For(Understand());
        Finish(isStageEmpty: true);
    }

    void PutScenery(Realm realm)
    {
        var side = new Vector3(road.Side, 1, 1);
        view.Object.Put("Sky", new SpriteRenderer(realm.Sky) { Order = -10 }, Screen.Spot(0, 0));
        var land = Put("Land", new SpriteRenderer(realm.Land) { Order = -5 }, road.Corner);
        land.With(Sparkling(Sounds.Tap)).Object.LocalScale = side;
        // The other court stays on the horizon, until it is reached.
        horizon.Put("Far tower", new SpriteRenderer(realm.FarTower) { Order = -9 }, road.FarAdaeze);
        horizon.Put("Far rail", new SpriteRenderer(realm.FarRail) { Order = -7 }, road.FarAdaeze);
        foreach (var (i, (walls, balcony)) in realm.Towers.Index())
        {
            Put("Tower", new SpriteRenderer(walls) { Order = 2 }, road.Tower(isFirst: i == 0));
            Put("Balcony", new SpriteRenderer(balcony) { Order = 4 }, road.Tower(isFirst: i == 0));
        }
    }

    static void Reply(Actor queen, Sounds voice)
    {
        queen.Play("hop");
        if (!Ducking.IsAnyoneHeard() && !voice.IsPlaying())
            voice.Play();
        else
            Sounds.Tap.Play();
    }

    // Touched, the second queen says what she needs, and the message is heard once more.
    void Plead()
    {
        if (gaps is [] || Ducking.IsAnyoneHeard())
        {
            Reply(adaeze, Sounds.QueenEnding2);
            return;
        }
        adaeze.Play("shrug");
        reminding = StartRoutine(Pleading());
        PulseCarried();
    }

    Story Pleading()
    {
        // Asked again and again, she only shrugs every other time.
        yield return ++asks % 2 == 0 ? Sounds.QueenShrug.Play() : Say(Sounds.PlaceMessage_ScaffoldingB);
        yield return Wait.For(TellMessage());
    }

    Story TellMessage()
    {
        foreach (var part in Message.Wanted.Audio == null ? Parts() : [Message.Wanted])
            yield return Tell(part);
    }

    // However loudly she calls, only a little of it arrives.
    Story ShoutAcross()
    {
        rosalind.Play("call");
        yield return Tell(Message.Wanted);
        Sounds.QueenDeaf.Play();
        farAdaeze.Play("listen");
        yield return Wait.Seconds(0.6f);
        yield return Say(Sounds.Dialogue1B);
        rosalind.Play("call");
        rosalind.PunchScale(0.08f, 0.8f, vibrato: 5);
        yield return Tell(Message.Wanted);
        farAdaeze.Play("shrug");
        yield return Sounds.QueenShrug.Play();
        rosalind.Play("talk");
        yield return Say(Sounds.Dialogue3B);
    }

    Story CallAcross()
    {
        rosalind.Play("talk");
        yield return Say(Sounds.Dialogue1);
        farAdaeze.Play("listen");
        yield return Say(Sounds.Dialogue2);
    }

    // The whole message at once, with all its pieces lit up one after the other.
    Story ReadOut()
    {
        if (IsSentence || Message.Wanted.Audio == null)
            foreach (var tile in tiles)
                yield return tile.Speak();
        else
        {
            tiles.ForEach(tile => tile.Pulse());
            yield return Tell(Message.Wanted);
        }
    }
}
