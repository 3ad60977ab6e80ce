using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>
/// The pond has run away. For each word Barbara and Frank lay a course of a dam, with a gap for each of its sounds; the
/// child fills them with the logs that float by, and the water comes back.
/// </summary>
[Scene("GameDamBeavers")]
[Habits(Habit.TellsMore)]
public sealed partial class GameDamBeavers() : WordGame("DamBeavers", new AudioDB<Sounds>())
{
    // In the saved game, for whoever looks there: one sign for each dam of the list.
    const int DamsBuilt = 5;
    const float Nearer = 4.3f;

    // Which dams are on the list, by the child's grade.
    static readonly int[][] lists =
    [
        [3, 5, 6],
        [4, 1, 2],
        [1, 2, 3],
        [4, 5, 6],
        [3, 1, 4],
    ];

    readonly Actor barbara = new(BeaverPuppets.Barbara) { Order = Valley.OnWall };
    readonly Actor frank = new(BeaverPuppets.Frank) { Order = Valley.OnBank, FacesLeft = true };
    readonly River river = new();
    readonly Sayer sayer = new();
    readonly Camera view = new();
    readonly List<SpriteRenderer> scenery = [];
    DamList list = null!;
    Dam? dam;
    bool hasChildBuilt;

    protected override float TimeToThink => Patience.Reading;

    // A dam is one answer, however many of its logs were wrong.
    protected override void OnMissed(Question question)
    {
        if (Misses == 1)
            base.OnMissed(question);
    }

    protected override IEnumerable<Asset> Needs =>
        [
            Valley.Sheet,
            Timber.Sheet,
            DamPlates.Sheet,
            BeaverPuppets.Barbara,
            Pellix.Front,
            GuidingPellix.AtStart,
            Decoys,
        ];

    Decoys Decoys => field ??= new(Level, Grade);

    int DamsDone => list.Plates.Count(plate => plate.IsBuilt);

    // Whoever was called away from a dam goes on with it.
    DamPlate? Begun => ChosenAs(DamsDone + 1);

    DamPlate? ChosenAs(int number) => list.Open.FirstOrDefault(plate => $"{plate.Dam}" == Recall(Choice(number)));

    static string Choice(int number) => $"Dam {number}";

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Camera", view).Object.Tag = Camera.MainTag;
        PutScenery("Shore", Valley.Shore, Valley.Corner, order: 0).With(Sparkling(Sounds.Rustle));
        Put("Barbara", barbara.SpeaksAs("Barbara"), Screen.Spot(390, 560)).With(new Toy(() => Cheer(barbara)));
        PutRiver("Far river", Valley.FarRiver, Valley.FarRiverPlace, order: 0);
        PutRiver("Near river", Valley.NearRiver, Valley.NearRiverPlace, order: 1);
        Put("River", river);
        Put("Sayer", sayer);
        PutScenery("Banks", Valley.Banks, Valley.Corner, Valley.Bank);
        Put("Frank", frank, Valley.Franks).Sized(1.25f).With(new Toy(() => Cheer(frank)));
        list = Put("List", new DamList(lists[Grade % lists.Length]));
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        for (var number = 1; number <= Answered / Dam.Height; number++)
            (ChosenAs(number) ?? list.Open.First()).TickOff(isNews: false);
        SaveList();
        yield return Enter();
        yield return Wait.For(Greet());
        foreach (var question in Questions.Cast<WordPair>())
        {
            if (dam is not { IsWhole: false })
                yield return Wait.For(ChooseDam());
            yield return Wait.For(Build(question));
            Right();
            yield return Wait.For(Read(question.Wanted));
            if (dam!.IsWhole && Answered < LevelLength)
                yield return Wait.For(TickOff());
        }
        yield return Wait.For(TestDam());
        yield return Wait.For(JumpIn());
        Finish();
    }

    /// <summary>For a child's first visit.</summary>
    protected override Story Introduce()
    {
        yield return ShowFuePellix(Sounds.Hello);
    }

    SpriteRenderer PutScenery(string name, Sprite sprite, Vector2 place, int order)
    {
        scenery.Add(Put(name, new SpriteRenderer(sprite) { Order = order }, place));
        return scenery[^1];
    }

    void PutRiver(string name, Sprite water, Vector2 place, int order)
    {
        var sheet = PutScenery(name, water, place, Valley.River + order).With(Sparkling(Sounds.Drip));
        sheet.MoveBy(new Vector2(0.45f - 0.9f * order, 0), 3.1f + order).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    static void Cheer(Actor beaver)
    {
        Sounds.TailSlap.Play();
        beaver.Play("slap");
    }

    void SaveList() =>
        SavedGame.SetString(
            string.Join('/', list.Plates.Select(plate => plate.IsBuilt && list.Open.Any() ? "1" : "0")),
            DamsBuilt
        );

    // A tap leads on.
    Story Greet()
    {
        Guide.IsHeldBack = true;
        list.Barbara.Play("wave");
        var presses = Input.Presses;
        yield return Wait.Any(Say(Sounds.Intro), Wait.Until(() => Input.Presses > presses));
        yield return list.HangUp();
    }

    Story ChooseDam()
    {
        Guide.IsHeldBack = true;
        if (Begun is { } begun)
            list.Take(begun);
        else
            yield return Wait.For(AskForDam());
        // No further than the list reaches.
        var slack = (1 - Nearer / Whole) / 2 * Screen.Size / Screen.PixelsPerUnit;
        LookAt(Vector2.Clamp(0.4f * list.Chosen!.Place, -slack, slack), Nearer, 0.4f);
        PutDam(list.Chosen.Dam);
        yield return Wait.Seconds(0.5f);
        Sounds.River.Play();
        LookAt(default, Whole, 0.9f);
        yield return list.Leave();
        Guide.IsHeldBack = false;
    }

    Story AskForDam()
    {
        var words = DamsDone switch
        {
            0 => Sounds.ChooseFirst,
            1 => Sounds.ChooseNext,
            _ => Sounds.ChooseLast,
        };
        list.Ask();
        Say(words);
        NameTask(() => Say(words));
        yield return LetChoose(Wait.Until(() => list.Chosen != null), () => Hand.Tap(list.Open.First()));
        Note(Choice(DamsDone + 1), $"{list.Chosen!.Dam}");
    }

    void PutDam(int look)
    {
        dam?.Object.Destroy();
        hasJoked = false;
        dam = Put("Dam", new Dam(look, sayer));
        foreach (var sheet in scenery)
            sheet.Colour = Valley.Light[DamsDone % Valley.Light.Count];
        river.Flow = DamsDone == QuickWater ? QuickFlow : 0;
        var boat = dam.Object.Put("Boat", new SpriteRenderer(Valley.Boat) { Order = Valley.InPond }, Valley.BoatPlace);
        boat.With(new Visitor(dam, Valley.BoatPlace.Y, () => Sounds.Toot.Play()));
        if (Answered % Dam.Height == 1 && Level.Questions[Answered - 1] is WordPair earlier)
            dam.Stand([.. earlier.Parts], earlier.Wanted);
    }

    // The list comes back for another tick, and whoever has found the new pond is already there.
    Story TickOff()
    {
        yield return Wait.For(Welcome(DamsDone));
        yield return Say(Sounds.DamDone);
        yield return list.ComeBack();
        Sounds.River.Stop();
        yield return Wait.For(PutTick());
    }

    Story PutTick()
    {
        yield return Wait.Seconds(0.3f);
        list.Chosen!.TickOff(isNews: true);
        SaveList();
        list.Barbara.Play("slap");
        yield return Wait.Seconds(0.8f);
    }
}
