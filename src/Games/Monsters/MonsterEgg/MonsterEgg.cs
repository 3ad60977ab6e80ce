using Sounds = Corvanta.Games.Monsters.MonsterEggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>
/// A monster says a word, or a fairy counts. One egg after the other comes up, and the child lays each where its part
/// belongs. In the end they all hatch.
/// </summary>
[Scene("Monster Egg", Skin.MONSTER)]
[Scene("Monster's Egg F&F2", Skin.FAIRY)]
[NeedsLesson]
[Habits(Habit.LaysSome)]
public sealed partial class MonsterEgg(Skin skin)
    : MiniGame(
        new AudioDB<Sounds>(skin == Skin.MONSTER ? "Monster" : "Fairy"),
        skin == Skin.MONSTER ? Colour.Marigold : Colour.Plum
    )
{
    const string SeenWords = "USED_WORDS_MONSTER_EGG";

    // With each word, those in the eggs are livelier.
    const float KickOfWord = 55;

    readonly EggLook look = EggLook.Of(skin);
    readonly LetterColours colours = new();
    readonly List<Question> words = [];
    readonly List<Place> places = [];
    readonly List<Egg> eggs = [];
    readonly List<StageObject> holders = [];
    Performer host = null!;
    BigNest bigNest = null!;
    SignBoard? board;
    StageObject ground = null!;
    GameMode mode = GameMode.TESTING;

    protected override IEnumerable<Asset> Needs => [look.Sheet, Stationery.Sheet, look.Host];

    // The fairy's test begins without a word.
    bool IsSilent => skin == Skin.FAIRY && mode == GameMode.TESTING;

    protected override void Cast()
    {
        look.PutScenery(Put("Scenery", Sparkling(Sounds.EggTap)).Object);
        host = Put(
                "Host",
                new Performer(look.Host, look.Speaker) { Floats = skin == Skin.FAIRY, Order = Depths.Host },
                look.HostPlace
            )
            .Sized(look.HostSize);
        host.Touched += Advise;
        bigNest = Put("Big nest", new BigNest(look), look.BigNest - look.NestDepth);
        look.PutFront(Put("Front"));
        var cradle = Put("Nest", new SpriteRenderer(look.Cradle.Back) { Order = Depths.Nest }, look.CradlePlace).Object;
        cradle.Put("Front", new SpriteRenderer(look.Cradle.Front) { Order = Depths.NestFront });
        cradle.Add(new Toy(() => Sounds.EggAppear.Play()));
    }

    public override IEnumerable<Question> Taught => words;

    protected override string Mechanic => "drag";

    // Which part is it, and where does it belong?
    protected override float TimeToThink => Patience.Reading;

    // One of the fairy's numbers lies there from the beginning.
    protected override int Chances(Question question) => question.Parts.Count - (skin == Skin.FAIRY ? 1 : 0);

    // The letters that stand in the places tell the way.
    protected override float? Share(Question question) => mode == GameMode.PRACTICE ? null : base.Share(question);

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        mode =
            lesson.Game.GameFunction.Equals("P") ? GameMode.PRACTICE
            : lesson.Game.GameFunction.Equals("R") ? GameMode.REVIEW
            : GameMode.TESTING;
        var playable = lesson.Questions.Where(word =>
            word.Parts.Count is >= EggLook.FewestParts and <= EggLook.MostParts
        );
        words.AddRange(playable.Take(EggLook.MostWords));
        foreach (var word in Done)
            bigNest.Keep(word.Parts, firstNumber: NumberOf(word, part: 0));
    }

    protected override Story Play()
    {
        look.Music.Play();
        yield return Enter();
        if (words is [])
        {
            Back.OnBackToMissionArea();
            yield break;
        }
        if (!IsSilent && Done is [])
            yield return Wait.All(Sounds.MonsterHello.Play(), host.Play("hello"));

        foreach (var (number, word) in NumberedQuestions)
        {
            yield return Wait.For(LayOut(word));
            if (!IsSilent)
                yield return Wait.For(Tell(word, withWord: true));
            foreach (var egg in InTurn(isFirst: number == 0))
                yield return Wait.For(HandOut(egg, word));
            if (number == 0)
                Analytics.RecordTapsForScreen1();
            yield return Wait.For(Collect(word, isLast: number == words.Count - 1));
        }

        Complete();
        yield return Wait.For(HatchAll());
        Finish();
    }

    // The places of a word, with its picture; and its eggs, which are still in the straw.
    Story LayOut(Question word)
    {
        Remember(word.Wanted.Text);
        asked = word;
        ground = Put("Word");
        if (skin == Skin.MONSTER)
        {
            board = ground.Put("Board", new SignBoard(word, Lesson, colours), SignBoard.Above);
            board.Touched += () => Repeat(word);
            Sounds.PicturerSlideIn.Play();
            board.SlideIn();
        }
        foreach (var (i, part) in word.Parts.Index())
        {
            if (look.PutHolder(ground, i, word.Parts.Count) is { } holder)
                holders.Add(holder);
            var place = ground.Put("Place", new Place(part, look.Eggs), look.PlaceOf(i, word.Parts.Count));
            place.Touched += () => Repeat(word);
            places.Add(place.Sized(look.EggSize));
            var egg = ground.Put(
                $"Egg {part.Text}",
                new Egg(NumberOf(word, i), part, word.InkOf(i, colours), colours, look.Eggs)
                {
                    Kick = words.IndexOf(word) * KickOfWord,
                }
            );
            (egg.Nest, egg.Object.IsOn) = (look.Waiting, false);
            egg.Landed += Judge;
            egg.Carried += Watch;
            egg.Touched += Press;
            eggs.Add(egg.Sized(look.EggSize));
        }
        foreach (var thing in holders.Concat(places.Select(place => place.Object)))
        {
            var size = thing.LocalScale.Y;
            thing.LocalScale = default;
            Sounds.TapOnMe.Play();
            thing.ScaleTo(size, 0.35f).Eased(Ease.OutBack);
            yield return Wait.Seconds(0.15f);
        }
        places.ForEach(place => place.ShowLetters(mode == GameMode.PRACTICE));
        yield return Wait.Seconds(0.2f);
        if (skin == Skin.FAIRY)
            PutEggInto(places[int.Parse(Keep(FirstOf(Done.Count), () => $"{ChooseFirst()}"))]);
        places.FindAll(place => HasDone(Laying(place))).ForEach(PutEggInto);
    }

    static string FirstOf(int word) => $"First of {word}";

    // One number lies there from the beginning; the harder the game, the less it helps.
    int ChooseFirst()
    {
        var last = eggs.Count - 1;
        var difficulty = Lesson.Game.GamePlayDifficulty;
        var free = Enumerable.Range(0, eggs.Count).ToList();
        if (difficulty.Equals("Medium"))
            free = free[1..Math.Max(2, last)];
        else if (difficulty.Equals("Hard"))
            free.RemoveAll(number => Recall(FirstOf(Done.Count - 1)) == $"{number}");
        else
            free = [0, last];
        return GameUtils.ShuffleList(free)[0];
    }

    // Without the child, or before it was called away.
    void PutEggInto(Place place)
    {
        Sounds.EggFadeIn.Play();
        var egg = eggs.Find(egg => !egg.IsHome && place.Takes(egg))!;
        egg.Object.IsOn = true;
        egg.Object.Position = place.Object.Position;
        Lay(egg, place);
        egg.PunchScale(0.2f, 0.5f, vibrato: 4);
    }

    // In practice, the first word is built from its beginning.
    List<Egg> InTurn(bool isFirst)
    {
        var waiting = eggs.FindAll(egg => !egg.IsHome);
        return mode == GameMode.PRACTICE && isFirst ? waiting : GameUtils.ShuffleList(waiting);
    }

    // Each has a look of its own.
    int NumberOf(Question word, int part) => words.IndexOf(word) * 2 + part;

    static void Remember(string word)
    {
        var seen = Settings.GetText(SeenWords);
        if (!seen.Split('|').Contains(word, StringComparer.OrdinalIgnoreCase))
            Settings.SetText(SeenWords, $"{seen}{word}|");
    }
}
